export interface PlaceSuggestion {
  id: string;
  /** The whole address in one line. */
  description: string;
}

/** One part of an address, as in "route", "street_number" or "postal_code"; a part can have several types. */
export interface AddressComponent {
  types: string[];
  long_name: string;
  /** Of a country its code. */
  short_name: string;
}

export interface PlaceDetails {
  address_components: AddressComponent[];
}

/** Finds addresses by what somebody has typed of them. */
export interface PlaceSearch {
  suggest(text: string, options: { key: string; language: 'en' }): Promise<PlaceSuggestion[]>;
  details(id: string): Promise<PlaceDetails>;
}
