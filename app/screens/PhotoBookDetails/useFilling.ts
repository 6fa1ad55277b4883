import { useState } from 'react';
import { errorToast, failureToast } from '@/components/toasts/failures';
import { trackEvent } from '@/core/analytics/tracker';
import { setIsCreatingPhotoBook } from '@/core/app/slice';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { type BookType, type FillProgress, getPhotosToInitWith } from '@/photoBooks/photos/filling';

const atStart: FillProgress = { current: 0, total: 0 };

/** Fills spreads with photos that the member chooses. The progress is undefined while nothing is filled. */
export function useFilling(photoBookId: string, bookType?: BookType) {
  const dispatch = useAppDispatch();
  const [progress, setProgress] = useState<FillProgress>();

  const fill = async (withCover = false) => {
    let total = 0;
    setProgress(atStart);
    dispatch(setIsCreatingPhotoBook(withCover));
    try {
      const lost = await dispatch(
        getPhotosToInitWith({
          photoBookId,
          bookType,
          withCover,
          updateCallback(reached) {
            total = 2 * (reached.total - 1);
            setProgress(reached);
          },
        }),
      );
      if (lost) errorToast(translate('app_screens:SizeSelection.photosLeftOut'));
    } catch (error) {
      failureToast(error);
    }
    trackEvent('photo_book_pages_loaded', { photoBookId, totalPages: total });
    dispatch(setIsCreatingPhotoBook(false));
    setProgress(undefined);
  };
  return { progress, fill };
}
