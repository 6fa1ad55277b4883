/** Each pixel of this photo tells where it lies: the redder, the further right; the greener, the further down. */
export const photoSize = { width: 1600, height: 1200 };

/** How the photo lies in four places; the first one is left as the app puts it there. */
export const placedPhotos = [
  { id: 'image-01' },
  { id: 'image-02', isFitted: true },
  { id: 'image-03', pos: { x: -60, y: 35, scale: 0.5, r: 0 } },
  { id: 'image-04', pos: { x: 30, y: -20, scale: 0.6, r: Math.PI / 6 } },
];

export async function drawTellingPhoto(): Promise<Blob> {
  const { width, height } = photoSize;
  const canvas = new OffscreenCanvas(width, height);
  const pen = canvas.getContext('2d')!;
  const picture = pen.createImageData(width, height);
  for (let pixel = 0; pixel < width * height; pixel += 1) {
    const right = (pixel % width) / width;
    const down = Math.floor(pixel / width) / height;
    picture.data.set([255 * right, 255 * down, 128, 255], 4 * pixel);
  }
  pen.putImageData(picture, 0, 0);
  return canvas.convertToBlob({ type: 'image/jpeg', quality: 1 });
}
