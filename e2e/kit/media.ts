import { files } from '@/platform/files';
import { contents } from '@/platform/files/contents';
import { pictures } from '@/platform/pictures';

const media = { files, contents, pictures };

declare global {
  interface Window {
    /** What browser tests call that no screen shows yet. */
    media: typeof media;
  }
}

window.media = media;
