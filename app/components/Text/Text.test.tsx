/*
 * Renders `PrimaryText` within the dark theme and compares the computed CSS, so each case runs
 * through the whole merge of type, theme, `style` and `fill`.
 */
import { render, screen } from '@testing-library/react';
import { ThemeProvider } from '@/components/theme/ThemeProvider';
import { customDarkTheme } from '@/components/theme/tables';
import { PrimaryText, type PrimaryTextProps } from './PrimaryText';

test.each<[PrimaryTextProps, Partial<CSSStyleDeclaration>]>([
  [{}, { fontSize: '14px', lineHeight: '20px', color: 'rgb(255, 255, 255)' }],
  [{ type: 'title' }, { fontSize: '18px', letterSpacing: '1px' }],
  [{ style: { color: 'blue' } }, { color: 'rgb(0, 0, 255)' }],
  [{ style: { color: 'blue' }, fill: 'red' }, { color: 'rgb(255, 0, 0)' }],
])('in the dark, %j draws %j', (props, expected) => {
  render(
    <ThemeProvider table={customDarkTheme}>
      <PrimaryText {...props}>text</PrimaryText>
    </ThemeProvider>,
  );
  const { fontSize, lineHeight, letterSpacing, color } = getComputedStyle(screen.getByText('text'));
  // `toMatchObject` looks only at the properties a case names: the title's case says nothing about
  // its colour or line height.
  expect({ fontSize, lineHeight, letterSpacing, color }).toMatchObject(expected);
});
