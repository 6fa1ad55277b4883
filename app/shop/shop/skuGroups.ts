/** What a change of the payment method is charged as. */
export const PAYMENT_METHOD_CHANGE = '0';

/** The plans of the print membership. */
export const ClassicMonthlyPackageId = '2';
export const ClassicQuarterPackageId = '5';
export const ClassicHalfYearPackageId = '4';
export const ClassicYearlyPackageId = '7';
/** The album is posted as soon as the plan is paid. */
export const ClassicYearlyWithScrapbookPackageId = '3';
export const FamilyMonthlyPackageId = '8';
export const FamilyYearlyPackageId = '9';
export const POCKETBOOK_PLAN = '20';

/** The set that a month brings. */
export const ORIGINALS_SET = '200';
/** Sold in other ways only. */
export const SMALL_SET = '501';
/** What a member gets from somebody else, or from a partner. */
export const GIFT_SET = '901';
/** The album with pen and tape, which the yearly plan with a scrapbook brings along. */
export const STARTER_SET = '201';
export const MEMORY_BOX = '222';
export const PHOTO_CORNERS = '725';
export const LARGE_BOOK = '603';
export const POCKET_BOOK = '604';
export const XL_BOOK = '605';
export const BABY_BOOK = '606';
export const SMALL_FRAME = '701';

/** Which products belong together. */
export const SUBSCRIPTION_CLASSIC_PRODUCT_SKUS = ['2', '3', '4', '5', '7'];
export const SUBSCRIPTION_FAMILY_PRODUCT_SKUS = ['8', '9'];
export const SUBSCRIPTION_POCKETBOOK_PRODUCT_SKUS = [POCKETBOOK_PLAN];
export const GIFT_CARDS_STANDARD = ['103', '104', '105'];
export const GIFT_CARDS_GIFTBOX = ['113', '114', '115'];
export const GIFT_CARDS_PHOTOBOOKS = ['120', '121', '122', '123'];
/** How many months a gift card pays for, where that is not three. */
export const GIFT_MONTHS: Record<string, number> = { 103: 12, 113: 12, 104: 6, 114: 6 };
export const PHOTOSETS_SKUS = ['200', '250', '251', '252'];
export const PHOTOBOOK_SKUS = ['603', '604', '605', '606'];
export const CLASSIC_FRAMES = ['701', '702', '703'];
export const CANVAS_FRAMES = ['713', '714', '715'];
/** Albums to stick photos into, with a cover for each occasion. */
export const ALBUMS = ['720', '721', '722', '723', '724'];
/** The member puts a photo into these in the browser. */
export const WEB_EDITOR_SKUS = [...CLASSIC_FRAMES, '751', '752', '753'];

/** By the book to which they are added. */
export const EXTRA_PAGES: Record<string, string> = { 603: '613', 604: '614', 605: '615' };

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

/** What a month's photos can become, in the order in which it is offered. */
export const MONTH_PRODUCTS = ['200', '604', '250', '251', '701', '252'];

/** They say nothing to the member. */
export const PRODUCT_SKUS_TO_IGNORE = [PAYMENT_METHOD_CHANGE];

export const PLAN_SKUS = [
  ...SUBSCRIPTION_CLASSIC_PRODUCT_SKUS,
  ...SUBSCRIPTION_FAMILY_PRODUCT_SKUS,
  ...SUBSCRIPTION_POCKETBOOK_PRODUCT_SKUS,
];

/** With which a code can begin a membership; every other product is bought in the shop. */
export const PLANS_FOR_CODES = ['2', '4', '5', '6', '7'];

/** Sent nowhere, or to an address that is chosen later. */
export const SKUS_THAT_DONT_REQUIRE_ADDRESS = [...PLAN_SKUS, ...PHOTOSETS_SKUS, ...PRODUCT_SKUS_TO_IGNORE];

/** Whether any of these lines of an order goes to the order's own address. */
export const isSentToMember = (lines: { sku: string; units: number }[]) =>
  lines.some(
    ({ sku, units }) =>
      units > 0 &&
      (sku === ClassicYearlyWithScrapbookPackageId || !SKUS_THAT_DONT_REQUIRE_ADDRESS.includes(sku)),
  );
