import { processColor } from 'react-native';

/** Red, green and blue as fractions, to the whole percent; nothing for a text that names no colour. */
export function colorFractions(color: string): number[] | undefined {
  const argb = processColor(color);
  if (typeof argb !== 'number') return undefined;
  return [16, 8, 0].map((bits) => Math.round((((argb >> bits) & 0xff) / 0xff) * 100) / 100);
}

/** A copy of the animation with new colours at the given places ("layers.0.shapes.0.it.1.c.k"). */
export function recolorAnimation<Animation>(data: Animation, colors: Record<string, string>): Animation {
  const copy: Animation = JSON.parse(JSON.stringify(data));
  for (const [path, color] of Object.entries(colors)) {
    const place = path
      .split('.')
      .reduce<unknown>((node, key) => (node as Record<string, unknown>)[key], copy) as number[];
    place.splice(0, 3, ...(colorFractions(color) ?? place.slice(0, 3)));
  }
  return copy;
}
