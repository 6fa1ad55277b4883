/** What a change of the payment method is charged as. */
export const PAYMENT_METHOD_CHANGE = '0';

/** Which products belong together, by SKU. */
export const SUBSCRIPTION_CLASSIC_PRODUCT_SKUS = ['2', '3', '4', '5', '7'];
export const SUBSCRIPTION_FAMILY_PRODUCT_SKUS = ['8', '9'];
export const SUBSCRIPTION_POCKETBOOK_PRODUCT_SKUS = ['20'];
export const GIFT_CARDS_STANDARD = ['103', '104', '105'];
export const GIFT_CARDS_GIFTBOX = ['113', '114', '115'];
export const GIFT_CARDS_PHOTOBOOKS = ['120', '121', '122', '123'];
export const PHOTOSETS_SKUS = ['200', '250', '251', '252'];
export const PHOTOBOOK_SKUS = ['603', '604', '605', '606'];
export const CLASSIC_FRAMES = ['701', '702', '703'];
export const CANVAS_FRAMES = ['713', '714', '715'];

/** The member chooses among the products of one group. */
export const variantGroups = [
  SUBSCRIPTION_CLASSIC_PRODUCT_SKUS,
  SUBSCRIPTION_FAMILY_PRODUCT_SKUS,
  SUBSCRIPTION_POCKETBOOK_PRODUCT_SKUS,
  GIFT_CARDS_STANDARD,
  GIFT_CARDS_PHOTOBOOKS,
  GIFT_CARDS_GIFTBOX,
  PHOTOSETS_SKUS,
  PHOTOBOOK_SKUS,
  CLASSIC_FRAMES,
  CANVAS_FRAMES,
];

/** They say nothing to the member. */
export const PRODUCT_SKUS_TO_IGNORE = [PAYMENT_METHOD_CHANGE];

/** Sent nowhere, or to an address that is chosen later. */
export const SKUS_THAT_DONT_REQUIRE_ADDRESS = [
  ...SUBSCRIPTION_CLASSIC_PRODUCT_SKUS,
  ...SUBSCRIPTION_FAMILY_PRODUCT_SKUS,
  ...SUBSCRIPTION_POCKETBOOK_PRODUCT_SKUS,
  ...PHOTOSETS_SKUS,
  ...PRODUCT_SKUS_TO_IGNORE,
];
