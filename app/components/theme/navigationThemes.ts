/*
 * Copies React Navigation's light and dark themes, replacing only the notification colour, with
 * one value for both.
 */
import { DarkTheme, DefaultTheme, type Theme } from '@react-navigation/native';

const notification = 'rgba(233, 74, 53, 1)';

export const UpdatedLightTheme: Theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, notification },
};

export const UpdatedDarkTheme: Theme = {
  ...DarkTheme,
  colors: { ...DarkTheme.colors, notification },
};
