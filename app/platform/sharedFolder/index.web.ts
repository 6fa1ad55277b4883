/*
 * Names one fixed folder as the shared one, and lets a browser test fill it: `sharePicture`
 * fetches a picture and writes it there under the given name.
 */
import { contents } from '../files/contents';
import { addToTestDevice } from '../testDevice';
import type { SharedFolder } from './types';

const ADDRESS = '/var/shared';

addToTestDevice({
  /** Hands a picture over from another app. */
  sharePicture: async (name: string, url: string) =>
    contents.write(`${ADDRESS}/${name}`, await (await fetch(url)).blob()),
});

export const sharedFolder: SharedFolder = { address: () => ADDRESS };
