import { useEffect, useEffectEvent, useRef } from 'react';
import { go } from '@/navigation/go';
import { getPhotoBookStyle } from '@/photoBooks/model/bookKinds';
import type { PhotoBook } from '@/photoBooks/photoBooks/types';

interface Steps {
  editCover: () => void;
  fill: () => void;
}

/** What the book was opened for, once. A book has its cover as soon as there are layouts. */
export function useFirstStep(photoBook: PhotoBook, name: string | undefined, { editCover, fill }: Steps) {
  const isReady = photoBook.pdfCover !== undefined;
  const isDone = useRef(false);
  const take = useEffectEvent(() => {
    if (isDone.current) return;
    isDone.current = true;
    if (name === 'edit-cover') editCover();
    else if (name === 'select-photos') fill();
    else if (name === 'kdl' && getPhotoBookStyle(photoBook) === 'kinderloom') {
      go('KdlProgrammeName', { photoBookId: photoBook.id, progress: { start: 0.25, end: 0.4 } });
    }
  });
  useEffect(() => {
    if (isReady) take();
  }, [isReady]);
}
