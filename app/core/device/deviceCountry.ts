import { platformName } from '@/platform/device';
import { deviceCountryModule } from '@/platform/deviceCountry';
import type { CountrySource } from '@/platform/deviceCountry/types';

export interface DeviceCountry {
  /** Two letters, not always capitals. */
  code: string;
}

const TYPE_CONFIGURATION: CountrySource = 'config';
const TYPE_TELEPHONY: CountrySource = 'telephony';
const TYPE_ANY: CountrySource = 'any';

/** iOS only knows the country of its region settings. */
async function getCountryCode(source = TYPE_ANY): Promise<DeviceCountry> {
  const answer = await deviceCountryModule.getCountryCode(
    platformName() === 'ios' ? TYPE_CONFIGURATION : source,
  );
  return typeof answer === 'string' ? JSON.parse(answer) : answer;
}

export const deviceCountry = { TYPE_CONFIGURATION, TYPE_TELEPHONY, TYPE_ANY, getCountryCode };
