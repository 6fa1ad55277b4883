/*
 * Turns one list of paired values into two flat tables, one for each appearance, with the same
 * keys. A value is either final, such as a colour, a font name or a number, or the name of another
 * key, which is followed until a final value is reached. This happens once, when the module loads,
 * so whoever reads a table gets finished values and never has to look up a second key. The types
 * are derived from the same list, so a new entry appears in both tables and in their type without
 * further work.
 */
import { coral, namedColors, teal, yellow } from './colors';
import { fontFamilies } from './fonts';

/**
 * What a component draws with, by purpose: [light, dark]. A value may be the name of another key.
 */
const keys = {
  // Base
  'color-basic-700': ['#3A3A3C', '#2C2C2E'],

  // Text
  'text-error': ['#C4372B', '#FF8172'],
  'text-placeholder': ['#999999', '#999999'],
  'header-primary': ['#000000', '#FFFFFF'],
  inactive: ['#888888', '#888888'],
  loader: ['black', 'white'],
  'logo-tint-color': ['black', 'white'],
  'text-basic-color': [namedColors.BODY_TEXT, '#E4E4E6'],
  'text-color-dark': ['#333333', '#333333'],
  'text-color-price-old': ['#999999', '#999999'],
  'text-inactive': ['#888888', '#888888'],
  'text-input-background': ['#FFFFFF', '#CCCCCC'],
  'text-secondary': ['#555555', '#CCCCCC'],
  'themed-inactive': ['#888888', '#888888'],
  'themed-screen-title': ['#555555', 'white'],
  'themed-text': ['#333333', '#FFFFFF'],
  'themed-text-alt': ['white', '#555555'],
  'themed-text-high-contrast': ['black', 'white'],
  'themed-text-opposite': ['#FFFFFF', '#333333'],
  'themed-text-secondary': ['#333333', '#F5F3F2'],
  'themed-text-soft': ['#555555', '#CCCCCC'],

  // Backgrounds
  background: ['#FFFFFF', '#121212'],
  'background-1': ['#FFFFFF', '#121212'],
  'background-basic-color-1': ['#F7F9FC', '#121212'],
  'background-basic-color-2': ['white', '#333333'],
  'background-basic-color-3': ['white', '#444'],
  'background-basic-color-4': ['#F8F8F8', '#404040'],
  'background-basic-color-5': ['#F2F2F7', '#1C1C1E'],
  'background-photoset': ['#FFFFFF', '#333333'],
  'background-primary': ['#FFFFFF', '#121212'],
  'background-quaternary': ['rgba(226,213,205,1)', 'rgba(226,213,205,0.5)'],
  'background-secondary': ['#F5F3F2', '#555555'],
  'background-segment': ['#F1E9E2', '#282828'],
  'background-soft': ['#F5F3F2', '#555555'],
  'background-soft-opacity': ['rgba(245, 243, 242, 0.5)', 'rgba(85, 85, 85, 0.5)'],
  'background-tertiary': ['#FCF4ED', '#666666'],
  'expanded-background-color-1': ['#F5F3F2', '#1C1C1E'],
  'linear-background-color-1': ['rgba(256, 256, 256, 1)', 'rgba(0, 0, 0, 1)'],
  'linear-background-color-2': ['rgba(256, 256, 256, 0.9)', 'rgba(0, 0, 0, 0.9)'],
  'linear-background-color-3': ['rgba(256, 256, 256, 0.0)', 'rgba(0, 0, 0, 0.0)'],
  'nav-background-basic-color-1': ['white', 'rgba(18, 18, 18, 0.9)'],
  'nav-border-color': ['#EEE', 'rgba(18, 18, 18, 0.9)'],
  'nav-chevron-back-color': ['rgba(0, 0, 0, 0.54)', 'white'],

  // Palette
  'border-color': ['#EAEAE8', namedColors.BODY_TEXT],
  'border-color-1': ['#555555', 'white'],
  'color-basic-100': ['white', 'white'],
  'color-darken-green': [teal, teal],
  'color-hot-pink': ['#FF00AA', '#FF00AA'],
  'color-primary-500': [teal, '#0CBCC7'],
  'colors-alert': [coral, '#FB7362'],
  'colors-border': ['#CCCCCC', '#EEEEEE'],
  'colors-border-1': ['#CCCCCC', '#555555'],
  'colors-bright-yellow': [yellow, yellow],
  'colors-brown': ['#E2D5CD', 'rgba(226, 213, 205, 0.5)'],
  'colors-green': [teal, '#0CBCC7'],
  'colors-grey': ['#333333', '#333333'],
  'colors-inactive': ['#888888', '#888888'],
  'colors-mint': ['#C3F3E3', '#B7FCE5'],
  'colors-mint-green': ['#C3F3E3', '#B7FCE5'],
  'colors-opaque-grey': ['rgba(51, 51, 51, 0.25)', 'rgba(255, 255, 255, 0.25)'],
  'colors-pink': ['#FF00AA', '#FF00AA'],
  'colors-progress-button': ['#666666', '#666666'],
  'colors-red': [coral, '#FB7362'],
  'colors-salmon': ['#FCF4ED', '#010101'],
  'colors-white': ['#FFFFFF', '#FFFFFF'],
  'dark-green-alt': [teal, '#C3F3E3'],
  'icon-fill': ['rgb(55,55,55,0.8)', 'rgb(55,55,55,0.8)'],
  'system-red': ['#FF3B30', '#FF453A'],
  'tint-green': ['#C3F3E3', '#C3F3E3'],
  'warning-label-red': [coral, coral],

  // Buttons
  'action-button-border-color': ['#979797', '#979797'],
  'action-button-container-color': ['white', 'white'],
  'action-button-text-color': ['black', 'black'],
  'button-1-color': ['rgba(24, 179, 187, 1)', 'rgba(24, 179, 187, 1)'],
  'button-1-color-inactive': ['rgba(85, 85, 85, 0.9)', 'rgba(85, 85, 85, 0.9)'],
  'button-1-color-pressed': ['rgba(24, 179, 187, 0.9)', 'rgba(24, 179, 187, 0.9)'],
  'button-2-color': ['rgba(195, 243, 227, 1)', 'rgba(195, 243, 227, 1.0)'],
  'button-2-color-inactive': ['rgba(85, 85, 85, 0.9)', 'rgba(85, 85, 85, 0.9)'],
  'button-2-color-label': ['#333333', '#333333'],
  'button-2-color-pressed': ['rgba(195, 243, 227, 0.9)', 'rgba(195, 243, 227, 0.9)'],
  'button-3-color': ['white', '#000001'],
  'button-3-color-inactive': ['rgba(0, 0, 0, 0.05)', 'rgba(85, 85, 85, 0.5)'],
  'button-3-color-label': [teal, teal],
  'button-3-color-pressed': ['rgba(0, 0, 0, 0.05)', 'rgba(85, 85, 85, 0.5)'],
  'button-color-1': ['rgba(24, 179, 187, 1)', 'rgba(24, 179, 187, 1)'],
  'button-color-1-inactive': ['rgba(24, 179, 187, 0.9)', 'rgba(24, 179, 187, 0.9)'],
  'button-color-2': [namedColors.TINT_GREEN, namedColors.TINT_GREEN],
  'button-color-2-inactive': ['rgba(85, 85, 85, 0.9)', 'rgba(255,255,255, 0.9)'],
  'button-color-2-label': ['white', 'black'],
  'button-disabled': ['#EEEEEE', '#EEEEEE'],
  'button-social': ['#333333', '#FFFFFF'],

  // Font families
  'font-family-Courgette': [fontFamilies.Courgette, fontFamilies.Courgette],
  'font-family-GlacialIndifference': [fontFamilies.GlacialIndifference, fontFamilies.GlacialIndifference],
  'font-family-Josefin_Sans': [fontFamilies.Josefin_Sans, fontFamilies.Josefin_Sans],
  'font-family-Lato': [fontFamilies.Lato, fontFamilies.Lato],
  'font-family-LatoNoLigature': [fontFamilies.LatoNoLigature, fontFamilies.LatoNoLigature],
  'font-family-Yellowtail': [fontFamilies.Yellowtail, fontFamilies.Yellowtail],

  // Screen and control keys
  'address-expandable-background-color': ['#F5EDC2', 'color-basic-700'],
  'album-preview-icon': ['black', 'white'],
  'bottom-tab-selected-color': ['#FF00AA', '#FF00AA'],
  'bottom-tab-unselected-color': ['gray', 'gray'],
  'card-border-radius': [4, 4],
  'card-detail-background-basic-color-1': ['white', '#212223'],
  'cart-icon-tint-color': [teal, teal],
  'checkout-trash-icon-fill': ['#999999', '#EEEEEE'],
  'donation-start-button-background-color': ['#FAFAFA', 'color-basic-700'],
  'input-background-color': ['white', '#212223'],
  'input-border-color-1': ['#EEEEEE', '#EEEEEE'],
  'input-placeholder-color': ['#555555', 'white'],
  'order-address-checkbox-icon-color': ['white', namedColors.TINT_GRAY],
  'order-address-selected-background-color': ['#C3F3E3', '#C3F3E3'],
  'order-addresses-list-item-selected': [namedColors.TINT_GREEN, namedColors.TINT_GREEN],
  'order-addresses-list-item-unselected': ['#F5F3F2', '#F5F3F2'],
  'order-feedback-background-color': [namedColors.TINT_GREEN, 'background-basic-color-1'],
  'order-feedback-close-icon-color': ['rgba(0, 0, 0, 0.54)', 'white'],
  'package-selection-background-color': ['white', '#1C1C1E'],
  'pagination-dot-active': [teal, teal],
  'pagination-dot-color-active': ['#555555', 'white'],
  'pagination-dot-color-inactive': ['#EEEEEE', '#EEEEEE'],
  'pagination-dot-inactive': ['black', 'white'],
  'pictures-separator-line': ['#EAEAE8', 'rgba(255, 255, 255, 0.8)'],
  'profile-image-background': ['#C3F3E3', '#212223'],
  'profile-image-text': ['#555555', '#ffffff'],
  'promo-bg': ['#FCF4ED', '#FCF4ED'],
  'promo-highlight': [teal, teal],
  'promo-inactive': ['#E2D5CD', '#E2D5CD'],
  'promo-text': ['#333333', '#333333'],
  'qty-component-increment-amount': ['white', 'black'],
  'qty-component-increment-amount-background': ['#EEEEEE', '#404040'],
  'qty-component-increment-border': ['#DEDEDE', 'white'],
  'size-selection-curtain-color': [teal, 'white'],
  'size-selection-curtain-text-color': ['white', 'black'],
  'size-selection-text-color-2': [namedColors.BODY_TEXT, 'rgba(255, 255, 255, 0.8)'],
  'size-selection-title-text-color': ['#128c7e', '#C3F3E3'],
  'story-edit-tool-icon-fill': ['#333333', 'white'],
  'story-export-bottom-container-background': ['white', 'black'],
  'story-export-top-container-background': ['#eeeeee', '#333333'],
  'story-other-export-button': ['#555555', 'white'],
  'story-other-export-button-label': ['white', 'black'],
  'story-title-modal-close-icon-fill': ['rgba(0, 0, 0, 0.25)', 'rgba(0, 0, 0, 0.25)'],
};

/**
 * Taken from the list itself, so a misspelt key is a type error wherever a table is read with a
 * literal name.
 */
type Key = keyof typeof keys;
/**
 * Gives each key the type of its pair's members: string for colours and font names, number for
 * "card-border-radius". The pairs are inferred as arrays, not as tuples, so the compiler doesn't
 * count their members; an entry must be written with both values, light first.
 */
export type ThemeTable = { [K in Key]: (typeof keys)[K][number] };

/**
 * The argument is the position in each pair: 0 for light, 1 for dark. It stays fixed for the whole
 * run, so a name is always followed within the same appearance.
 */
function tableOf(appearance: 0 | 1): ThemeTable {
  // Follows names by calling itself. For "order-feedback-background-color" in dark it finds
  // "background-basic-color-1", reads that key and returns "#121212"; in light the first value is
  // already a colour and comes back at once. A chain must end in a final value: two entries that
  // named each other would recurse until the stack overflows.
  const read = (key: Key): string | number => {
    // The assertion rests on the rule that each pair has two members; the compiler sees an array
    // whose element might be absent.
    const value = keys[key][appearance]!;
    // Whether a value is a reference is decided by its spelling alone. "white" and "gray" pass
    // through as colours because no key bears those names; adding a key called "white" would
    // redirect each value spelled that way. The number 4 is tested as the text "4", which is no
    // key, so it is returned as a number.
    return value in keys ? read(value as Key) : value;
  };
  // Every key is resolved, including those that only serve as targets for others, so
  // "color-basic-700" can also be read directly. The cast restores the key names, which
  // Object.fromEntries loses in its type.
  return Object.fromEntries(Object.keys(keys).map((key) => [key, read(key as Key)])) as ThemeTable;
}

/**
 * Made once, so its identity is stable: ThemeProvider memoises its drawable copy by this object,
 * and the styles cached for that copy live as long as it does. This table is also the source of
 * the context's default, so a component outside any provider draws in light.
 */
export const customLightTheme = tableOf(0);
/**
 * Names resolve to dark values here: "donation-start-button-background-color" becomes "#2C2C2E",
 * the second value of "color-basic-700", and not "#3A3A3C".
 */
export const customDarkTheme = tableOf(1);
