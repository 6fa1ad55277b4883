export interface DeviceLocale {
  languageCode: string;
  /** Two letters; empty when the device names none. */
  countryCode: string;
}

export interface Locales {
  /** Preferred first. Undefined when the device gives no list at all. */
  list(): DeviceLocale[] | undefined;
}
