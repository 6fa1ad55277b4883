/*
 * Checks that recolouring overwrites the first three numbers at a dotted path with fractions,
 * keeps the fourth and leaves the source alone, and that the rendered spinner carries its colour.
 */
import { render, screen } from '@testing-library/react';
import { LoadingIndicator } from './LoadingIndicator';
import { recolorAnimation } from './recolorAnimation';

test.each([
  ['red', [1, 0, 0, 0.3]],
  ['#ED7B6D', [0.93, 0.48, 0.43, 0.3]],
  ['rgb(0, 255, 51)', [0, 1, 0.2, 0.3]],
  ['no colour', [0.1, 0.2, 0.3, 0.3]],
])('"%s" is written as %j, in a copy', (color, written) => {
  const data = { layers: [{ c: { k: [0.1, 0.2, 0.3, 0.3] } }] };
  expect(recolorAnimation(data, { 'layers.0.c.k': color }).layers[0]?.c.k).toEqual(written);
  expect(data.layers[0]?.c.k).toEqual([0.1, 0.2, 0.3, 0.3]);
});

test('every line of the spinner takes its colour', () => {
  render(<LoadingIndicator color="red" />);
  // A path counts once for its fill and once for its stroke; absent paints and "none" drop out, so
  // the seven below are paints, not paths.
  const paints = [...screen.getByRole('progressbar').querySelectorAll('path')].flatMap((path) =>
    [path.getAttribute('fill'), path.getAttribute('stroke')].filter((paint) => paint && paint !== 'none'),
  );
  expect(paints).toHaveLength(7);
  for (const paint of paints) expect(paint).toMatch(/^rgba\(255,0,0,/);
});
