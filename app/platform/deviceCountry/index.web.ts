import { platformName } from '../device';
import { locales } from '../locales';
import type { DeviceCountryModule } from './types';

export const deviceCountryModule: DeviceCountryModule = {
  async getCountryCode(_source) {
    const code = locales.list()?.[0]?.countryCode;
    if (!code) throw new Error('The device reports no country');
    return platformName() === 'ios' ? { code } : JSON.stringify({ code });
  },
};
