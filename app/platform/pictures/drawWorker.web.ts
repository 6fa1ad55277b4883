/// <reference lib="webworker" />
import type { PictureChanges, PictureFormat, PictureSize } from './types';

/**
 * One picture to draw. The answer repeats the id, by which a caller knows its own answer among
 * those of others.
 */
export interface DrawRequest {
  id: number;
  picture: Blob;
  changes: PictureChanges;
  /** In pixels: a larger picture shrinks to it. */
  shorterSide?: number;
  format: PictureFormat;
}

export type DrawAnswer = { id: number } & ({ picture: Blob; size: PictureSize } | { failure: string });

async function draw({ picture, changes, shorterSide = Infinity, format }: DrawRequest) {
  const upright = await createImageBitmap(picture, { imageOrientation: 'from-image' });
  const { crop = { x: 0, y: 0, width: upright.width, height: upright.height }, turn = 0, flip } = changes;
  // A quarter turn either way swaps width and height; 180 degrees does not.
  const isOnItsSide = turn % 180 !== 0;
  // A crop of 4000 by 3000 with a shorter side of 600 gives 0.2, so 800 by 600, or 600 by 800
  // after a quarter turn. The limit of 1 keeps small pictures from growing.
  const scale = Math.min(1, shorterSide / Math.min(crop.width, crop.height));
  const { width, height } = changes.resize ?? {
    width: Math.round(scale * (isOnItsSide ? crop.height : crop.width)),
    height: Math.round(scale * (isOnItsSide ? crop.width : crop.height)),
  };

  const canvas = new OffscreenCanvas(width, height);
  const pen = canvas.getContext('2d')!;
  pen.imageSmoothingQuality = 'high';
  // JPEG has no transparency: without white beneath, clear parts would turn black.
  if (format.type === 'jpeg') {
    pen.fillStyle = 'white';
    pen.fillRect(0, 0, width, height);
  }
  pen.save();
  pen.translate(width / 2, height / 2);
  // The canvas applies the later call to the picture first, so it is turned and then flipped, in
  // the order that `PictureChanges` states.
  pen.scale(flip === 'horizontal' ? -1 : 1, flip === 'vertical' ? -1 : 1);
  pen.rotate((turn * Math.PI) / 180);
  // These sides are measured before the turn: to fill a canvas of 600 by 800 on its side, the
  // picture is drawn 800 by 600.
  const [drawnWidth, drawnHeight] = isOnItsSide ? [height, width] : [width, height];
  pen.drawImage(
    upright,
    crop.x,
    crop.y,
    crop.width,
    crop.height,
    -drawnWidth / 2,
    -drawnHeight / 2,
    drawnWidth,
    drawnHeight,
  );
  upright.close();
  // The grey fill below needs the plain coordinates again to cover the whole canvas.
  pen.restore();
  if (changes.grey) {
    // Takes the saturation of the fill and keeps the brightness of the picture.
    pen.globalCompositeOperation = 'saturation';
    pen.fillStyle = 'grey';
    pen.fillRect(0, 0, width, height);
  }
  const quality = format.quality === undefined ? undefined : format.quality / 100;
  return {
    picture: await canvas.convertToBlob({ type: `image/${format.type}`, quality }),
    size: { width, height },
  };
}

self.onmessage = async ({ data }: MessageEvent<DrawRequest>) => {
  // An error becomes an answer too, or the caller with this id would wait for ever.
  const answer = await draw(data).catch((error) => ({ failure: String(error.message) }));
  self.postMessage({ id: data.id, ...answer } satisfies DrawAnswer);
};
