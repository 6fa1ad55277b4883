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
  const add = (right: number, down: number, from: string, to: string) => {
    const colours = pen.createLinearGradient(0, 0, right, down);
    colours.addColorStop(0, from);
    colours.addColorStop(1, to);
    pen.fillStyle = colours;
    pen.fillRect(0, 0, width, height);
    pen.globalCompositeOperation = 'lighter';
  };
  add(width, 0, '#000080', '#ff0080');
  add(0, height, '#000000', '#00ff00');
  return canvas.convertToBlob({ type: 'image/jpeg', quality: 1 });
}
