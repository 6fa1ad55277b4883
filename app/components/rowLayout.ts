/** For lists whose rows have heights that are known before they are drawn: `getItemLayout` of a `FlatList`. */
export function rowLayout(heights: number[]) {
  const offsets = [0];
  for (const height of heights) offsets.push(offsets.at(-1)! + height);
  return (_: unknown, index: number) => ({
    index,
    length: heights[index] ?? 0,
    offset: offsets[index] ?? offsets.at(-1)!,
  });
}
