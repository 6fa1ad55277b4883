export const BABY_BOOK = '606';
/** The album with pen and tape, which the yearly plan of SKU 3 brings along. */
export const STARTER_SET = '201';
/** With a cover for each occasion. */
export const ALBUMS = ['720', '721', '722', '723', '724'];
