/*
 * Measures and changes pictures on a phone. Both methods go through `draw`, which renders the
 * picture, hands it to a callback and lets the memory go afterwards, also after an error. `change`
 * saves the result to a file of its own, takes the colours out in a second step if asked, and
 * moves the file to its place last, so that `to` receives it only when it is finished.
 */
import { requireOptionalNativeModule } from 'expo';
import {
  ImageManipulator,
  type ImageManipulatorContext,
  type ImageRef,
  SaveFormat,
} from 'expo-image-manipulator';
import { files } from '../files';
import { realAddress } from '../files/realAddress';
import type { Pictures } from './types';

/**
 * Null in a build without the module, which `change` checks before it draws.
 */
const greyPicture = requireOptionalNativeModule<{
  takeColours(file: string, type: string, quality: number): Promise<void>;
}>('GreyPictureModule');

const BEST_QUALITY = 100;

/** Both hold all pixels, some 50 MB, until they are let go. */
async function draw<Result>(
  address: string,
  use: (picture: ImageRef) => Result | Promise<Result>,
  change?: (work: ImageManipulatorContext) => void,
): Promise<Result> {
  const work = ImageManipulator.manipulate(realAddress(address));
  let picture: ImageRef | undefined;
  try {
    change?.(work);
    picture = await work.renderAsync();
    // Without `await` here, `finally` would release the picture while `use` is still saving it.
    return await use(picture);
  } finally {
    picture?.release();
    work.release();
  }
}

export const pictures: Pictures = {
  size: (address) => draw(address, ({ width, height }) => ({ width, height })),
  async change(address, { crop, turn, flip, resize, grey }, to, { type, quality = BEST_QUALITY }) {
    if (grey && !greyPicture) throw new Error('This build lacks the grey-picture module');
    const format = type === 'png' ? SaveFormat.PNG : SaveFormat.JPEG;
    // The grey copy is written once more.
    const compress = (grey ? BEST_QUALITY : quality) / 100;
    const { uri, width, height } = await draw(
      address,
      (picture) => picture.saveAsync({ format, compress }),
      (work) => {
        // The steps take effect in the order of these calls: the crop is measured before the turn,
        // the new size after it.
        if (crop) work.crop({ originX: crop.x, originY: crop.y, width: crop.width, height: crop.height });
        if (turn) work.rotate(turn);
        if (flip) work.flip(flip);
        if (resize) work.resize(resize);
      },
    );
    if (grey) await greyPicture?.takeColours(uri, type, quality / 100);
    await files.move(uri, to);
    return { width, height };
  },
};
