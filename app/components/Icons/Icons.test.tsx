/*
 * Checks which colour and size win when an icon, its caller and the theme each name one. `drawn`
 * reads the vector icons back from the rendered SVG; the bitmap icons are judged by the colour of
 * their tint filter.
 */
import { render } from '@testing-library/react';
import type { ComponentProps, ReactElement } from 'react';
import { ThemeProvider } from '@/components/theme/ThemeProvider';
import { customDarkTheme, customLightTheme } from '@/components/theme/tables';
import { BitmapIcon } from './BitmapIcon';
import { ChevronIcon } from './ChevronIcon';
import { CloseIcon } from './CloseIcon';
import { CloseVectorIcon } from './CloseVectorIcon';
import { PhotoPlaceholderIcon } from './PhotoPlaceholderIcon';
import { VectorIcon } from './VectorIcon';

/**
 * Reads the size from the inline style, and the colour and outline from the first path only.
 */
const drawn = (icon: ReactElement) => {
  const svg = render(icon).container.querySelector('svg')!;
  const path = svg.querySelector('path')!;
  return {
    size: [svg.style.width, svg.style.height],
    color: path.getAttribute('stroke') ?? path.getAttribute('fill'),
    d: path.getAttribute('d'),
  };
};

type Look = Partial<ComponentProps<typeof BitmapIcon>>;

// Each row gives the props, the theme's table and the colour expected; undefined means that no
// tint is applied.
test.each<[string, Look, typeof customLightTheme, string | undefined]>([
  ['the light theme', {}, customLightTheme, 'black'],
  ['the dark theme', {}, customDarkTheme, 'white'],
  ['its own colours', { tint: false }, customLightTheme, undefined],
  ['a given colour', { tintColor: 'red' }, customLightTheme, 'red'],
  ['a given colour alone', { tint: false, tintColor: 'red' }, customLightTheme, 'red'],
  ['its style', { tintColor: 'red', iconStyle: { tintColor: 'green' } }, customLightTheme, 'green'],
])('a bitmap icon takes its colour from %s', (_, look, table, color) => {
  const { container } = render(
    <ThemeProvider table={table}>
      <BitmapIcon icon="inbox" {...look} />
    </ThemeProvider>,
  );
  // On the web the tint is drawn by an SVG filter, whose flood holds the colour. An untinted
  // picture has none.
  expect(container.querySelector('feFlood')?.getAttribute('flood-color')).toBe(color);
});

test('a vector icon without a known name is the check mark', () => {
  const checkmark = drawn(<VectorIcon icon="checkmark" />);
  // Both a missing and an unknown name must fall back, not fail.
  expect(drawn(<VectorIcon />)).toEqual(checkmark);
  // @ts-expect-error: a name that came from elsewhere
  expect(drawn(<VectorIcon icon="arrow" />)).toEqual(checkmark);
});

// The plus keeps its own grey though red is asked for. The swipe chevron is white by its drawing,
// and `fill` counts for the cross because neither the caller nor the drawing names a colour.
test.each([
  ['#888', <VectorIcon key="" icon="expand_more" color="#888" />],
  ['#979797', <VectorIcon key="" icon="plus" color="red" />],
  ['white', <VectorIcon key="" icon="swipe_chevron_left" />],
  ['red', <CloseVectorIcon key="" fill="red" />],
  ['blue', <ChevronIcon key="" stroke="red" style={{ color: 'blue' }} />],
])('the colour is %s', (color, icon) => {
  expect(drawn(icon).color).toBe(color);
});

// `CloseIcon` passes a width, which beats the 50 in the style; `PhotoPlaceholderIcon` has its size
// in the style, where the caller's 50 comes later and wins.
test.each([
  ['24px', <CloseIcon key="" style={{ width: 50, height: 50 }} />],
  ['50px', <PhotoPlaceholderIcon key="" style={{ width: 50, height: 50 }} />],
  ['16px', <VectorIcon key="" icon="expand_more" width={16} height={16} />],
])('the size is %s', (size, icon) => {
  expect(drawn(icon).size).toEqual([size, size]);
});
