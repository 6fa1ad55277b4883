export interface Address {
  /** Given by the backend. */
  addressId: string;
  fullname: string;
  /** The street; in the Netherlands with house number and addition. */
  address: string;
  /** Outside the Netherlands the house number. */
  address2?: string;
  city: string;
  region?: string;
  zipcode: string;
  countryCode: string;
}
