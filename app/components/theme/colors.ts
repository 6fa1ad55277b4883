// What the drawings are made of, and most named colours with them.
export const ink = '#333333';
/**
 * TITLE_TEXT, DARKEN_GREEN and CARD_SHOP_BACKGROUND below take this value, and so do many entries
 * of the theme tables: a change here recolours them together.
 */
export const teal = '#18B2BB';
export const coral = '#ED7B6D';
export const yellow = '#F6D880';

/** The same in both appearances. */
export const namedColors = {
  PRIMARY_HEADER_TEXT: '#FF8172',
  TINT_GREEN: '#C3F3E3',
  TITLE_TEXT: teal,
  DARK_GREEN: '#A5EFD6',
  DARKEN_GREEN: teal,
  DARKER_GREEN: '#128c7e',
  TINT_PINK: '#FFCEE9',
  TINT_RED_PINK: '#FBB9B5',
  TINT_BLUE: '#C4F8FB',
  TINT_YELLOW: '#F5EDC2',
  BUTTON_GRAYED_OUT: '#EEEEEE',
  BUTTON_TEXT: '#FFF',
  PINK_PANTHER: '#FF00AA',
  INPUT_BORDER_COLOR: '#EEEEEE',
  FADED_TEXT: '#ACACAC',
  ERROR_COLOR: '#FF8172',
  DARK_GRAY: ink,
  HEADER_TINT: '#ffffff',
  TINT_GRAY: '#f5f4f2',
  BACKGROUND_COLOR: '#f5f4f2',
  BACKGROUND_COLOR_GRAY: '#F5F3F2',
  HEADER_TEXT: '#979797',
  CARD_SHOP_BACKGROUND: teal,
  ICON_FILL: 'rgb(55,55,55,0.8)',
  BODY_TEXT: '#555555',
  ICON_COLOR: '#767676',
};

/**
 * The key type admits only names listed above, so typed callers always get a string. The value is
 * the same whichever theme table is current.
 */
export const getColor = (name: keyof typeof namedColors): string => namedColors[name];
