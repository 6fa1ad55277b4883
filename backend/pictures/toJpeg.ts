/** A drawing as a photo. */
export async function toJpeg(svg: string, width: number): Promise<Buffer> {
  // Loaded when first needed: it takes as long as the rest of the start.
  const { default: sharp } = await import('sharp');
  return sharp(Buffer.from(svg)).resize({ width }).jpeg({ quality: 80 }).toBuffer();
}
