import type { Fonts } from './types';

export const fonts = {
  load: (files) => {
    for (const [name, file] of Object.entries(files)) {
      const face = new FontFace(name, `url(${file})`, { display: 'swap' });
      document.fonts.add(face);
      face.load().catch(() => {});
    }
  },
} satisfies Fonts;
