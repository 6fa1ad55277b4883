/*
 * Pins down how versions compare: piece by piece as numbers, with missing or unreadable pieces
 * counting as equal.
 */
import { isOutdated } from './isOutdated';

test.each([
  ['4.12.9', '4.13.0', true],
  ['4.10.0', '4.2.0', false],
  ['4.9.9', '5.0', true],
  ['4.1', '4.1.1', false],
  ['4.1.3', '4.1', false],
  ['4.x.1', '4.2.2', true],
])('with %s installed, %s is newer: %s', (installed, latest, isNewer) => {
  expect(isOutdated(installed, latest)).toBe(isNewer);
});
