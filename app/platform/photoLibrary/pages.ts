/** The first page is short, so that it is there at once. */
export const FIRST_PAGE = 60;
export const PAGE = 1000;
