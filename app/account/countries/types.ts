export interface Country {
  name: string;
  /** Two capitals; "EU" stands for the rest of Europe. */
  countryCode: string;
  /** A coupon code for members of the country. */
  campaignCode?: string;
}
