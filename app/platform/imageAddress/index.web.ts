import { useEffect, useState } from 'react';
import { contents } from '../files/contents';
import { readSmallCopy } from '../pictures/smallCopy';
import type { ImageAddresses } from './types';

/** What a page can show by itself. */
const shown = /^(https?|data|blob):/i;

/** A page may not open the disk: it draws a copy of the file, for as long as the picture is on it. */
export const { useDrawableAddress } = {
  useDrawableAddress(address, isSmall = false) {
    const [copy, setCopy] = useState<{ of: string; url: string }>();

    useEffect(() => {
      if (shown.test(address)) return;
      let url: string | undefined;
      let isGone = false;
      const draw = (file?: Blob) => {
        if (isGone) return;
        if (file) url = URL.createObjectURL(file);
        setCopy({ of: address, url: url ?? address });
      };
      const read = isSmall ? readSmallCopy : contents.read;
      read(address).then(draw, () => draw());
      return () => {
        isGone = true;
        if (url) URL.revokeObjectURL(url);
      };
    }, [address, isSmall]);

    if (shown.test(address)) return address;
    return copy?.of === address ? copy.url : undefined;
  },
} satisfies ImageAddresses;
