/** Where the country is read: the region settings, the mobile network, or whichever answers. */
export type CountrySource = 'config' | 'telephony' | 'any';

/** The app's own native module: iOS answers a record, Android the same record as JSON text. */
export interface DeviceCountryModule {
  getCountryCode(source: CountrySource): Promise<{ code: string } | string>;
}
