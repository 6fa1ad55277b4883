/** How much less the lower of two prices is, in percent of the dearer one. */
export function percentDifference(a: number, b: number, decimals = 2): number {
  const scale = 10 ** decimals;
  return Math.round((Math.abs(a - b) / Math.max(a, b, 1)) * 100 * scale) / scale;
}
