/** How far two numbers lie apart, in percent of their mean. */
export function percentDifference(a: number, b: number, decimals = 2): number {
  const scale = 10 ** decimals;
  return Math.round((Math.abs(a - b) / ((a + b) / 2)) * 100 * scale) / scale;
}
