/** The app's look, for those who look it up as one thing. */
export { getColor } from './colors';
export { getFontFamily } from './fonts';
export * from './layoutStyles';
export { customDarkTheme, customLightTheme } from './tables';
export * from './textStyles';
