import { requireOptionalNativeModule } from 'expo';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { files } from '../files';
import { realAddress } from '../files/realAddress';
import type { Pictures } from './types';

const greyPicture = requireOptionalNativeModule<{
  takeColours(file: string, type: string, quality: number): Promise<void>;
}>('GreyPictureModule');

const BEST_QUALITY = 100;

export const pictures: Pictures = {
  async size(address) {
    const picture = await ImageManipulator.manipulate(realAddress(address)).renderAsync();
    const { width, height } = picture;
    picture.release();
    return { width, height };
  },
  async change(address, { crop, turn, flip, resize, grey }, to, { type, quality = BEST_QUALITY }) {
    if (grey && !greyPicture) throw new Error('This build lacks the grey-picture module');
    const work = ImageManipulator.manipulate(realAddress(address));
    if (crop) work.crop({ originX: crop.x, originY: crop.y, width: crop.width, height: crop.height });
    if (turn) work.rotate(turn);
    if (flip) work.flip(flip);
    if (resize) work.resize(resize);
    const changed = await work.renderAsync();
    const format = type === 'png' ? SaveFormat.PNG : SaveFormat.JPEG;
    // The grey copy is written once more.
    const { uri, width, height } = await changed.saveAsync({
      format,
      compress: (grey ? BEST_QUALITY : quality) / 100,
    });
    // Its pixels take some 50 MB until then.
    changed.release();
    if (grey) await greyPicture?.takeColours(uri, type, quality / 100);
    await files.move(uri, to);
    return { width, height };
  },
};
