const YEAR = 12;

/** What a month comes to of a price that pays for several. */
export const perMonth = (price: number, months = YEAR): number => Math.trunc(price / months);
