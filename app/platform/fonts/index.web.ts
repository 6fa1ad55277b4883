import type { Fonts } from './types';

const loaded = new Set<string>();

export const fonts: Fonts = {
  load: (files) => {
    for (const [name, file] of Object.entries(files)) {
      if (loaded.has(name)) continue;
      loaded.add(name);
      const face = new FontFace(name, `url(${file})`, { display: 'swap' });
      document.fonts.add(face);
      face.load().catch(() => {});
    }
  },
  prepare: () => {},
};
