/*
 * Checks that references between keys are resolved within one appearance, and that each colour can
 * be parsed once the table has passed through the provider.
 */
import { renderHook } from '@testing-library/react';
import { processColor } from 'react-native';
import { ThemeProvider, useTable } from './ThemeProvider';
import { customDarkTheme, customLightTheme } from './tables';

test('a value that names another key stands for the value of that key', () => {
  expect(customDarkTheme['order-feedback-background-color']).toBe('#121212');
  expect(customDarkTheme['donation-start-button-background-color']).toBe(customDarkTheme['color-basic-700']);
});

test.each([
  ['light', customLightTheme],
  ['dark', customDarkTheme],
])('components can draw every colour of the %s table, those in odd forms too', (_, table) => {
  // Reads the table through the provider because that is where "rgb(55,55,55,0.8)" becomes
  // "rgba(55,55,55,0.8)".
  const { result } = renderHook(useTable, {
    wrapper: ({ children }) => <ThemeProvider table={table}>{children}</ThemeProvider>,
  });
  const colors = Object.entries(result.current).filter(
    ([key]) => !/^(font-family|card-border-radius)/.test(key),
  );
  // Comparing the rejected entries with an empty list makes a failure print their keys and values.
  expect(colors.filter(([, color]) => typeof processColor(color) !== 'number')).toEqual([]);
});
