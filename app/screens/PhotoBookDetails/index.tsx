import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { LoadingIndicator } from '@/components/indicators/LoadingIndicator';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { useTable } from '@/components/theme/ThemeProvider';
import { errorToast } from '@/components/toasts/failures';
import { setIsCreatingPhotoBook } from '@/core/app/slice';
import { useLoading } from '@/core/appContext/useLoading';
import type { ServiceError } from '@/core/backend/ServiceError';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { LoadFailure } from '@/navigation/LoadFailure';
import { MissingContent } from '@/navigation/MissingContent';
import type { ScreenProps } from '@/navigation/routes/params';
import { loadLayouts } from '@/photoBooks/layouts/operations';
import { selectTemplates } from '@/photoBooks/layouts/slice';
import { isEditable } from '@/photoBooks/model/bookKinds';
import { renewedCover } from '@/photoBooks/model/building';
import { selectPhotoBookById, selectPhotoBookPagesByPhotoBook } from '@/photoBooks/photoBooks/selectors';
import { photoBookPageReplaced } from '@/photoBooks/photoBooks/slice';
import type { PhotoBook } from '@/photoBooks/photoBooks/types';
import type { BookType } from '@/photoBooks/photos/filling';
import { refreshPhotoBook } from '@/photoBooks/sync/road';
import { monitoring } from '@/platform/watchers';
import { OpenPhotoBook } from './OpenPhotoBook';

const NOT_FOUND = 404;

/** A book that came without a cover gets one as soon as there are layouts. */
function useCover(photoBook?: PhotoBook): void {
  const dispatch = useAppDispatch();
  const layouts = useAppSelector(selectTemplates);
  useEffect(() => {
    const hasCovers = Object.values(layouts).some(({ type }) => type === 'cover');
    if (!photoBook || photoBook.pdfCover || !isEditable(photoBook) || !hasCovers) return;
    dispatch(photoBookPageReplaced({ photoBookId: photoBook.id, page: renewedCover(layouts, photoBook) }));
  }, [dispatch, layouts, photoBook]);
}

/** Runs when a book that was here is here no more. */
function useDeletion(photoBook: PhotoBook | undefined, onDeleted: () => void): void {
  const isHere = photoBook !== undefined;
  const [wasHere, setWasHere] = useState(isHere);
  if (isHere && !wasHere) setWasHere(true);
  const tell = useEffectEvent(onDeleted);
  useEffect(() => {
    if (wasHere && !isHere) tell();
  }, [wasHere, isHere]);
}

/** One photo book: its pages, and the way to its order. */
export function PhotoBookDetailsScreen({ route, navigation }: ScreenProps<'photoBook-details-home'>) {
  const { photoBookId, firstInitialization, bookType } = route.params;
  const dispatch = useAppDispatch();
  const table = useTable();
  const photoBook = useAppSelector((state) => selectPhotoBookById(state, photoBookId));
  const pages = useAppSelector((state) => selectPhotoBookPagesByPhotoBook(state, photoBook));
  const leave = (reason: string) => {
    errorToast(reason);
    // The whole stack of the book, with whatever is open in it.
    navigation.getParent()?.getParent()?.goBack();
  };
  const { phase, load } = useLoading(() => {
    dispatch(loadLayouts());
    return refreshPhotoBook(photoBookId).catch((error: ServiceError) => {
      // Deleted before this device knew it, or somebody else's.
      if (error.status === NOT_FOUND && navigation.isFocused()) leave(error.message);
      throw error;
    });
  }, photoBookId);
  // Before the first step of the book, which sets it.
  useLayoutEffect(() => {
    dispatch(setIsCreatingPhotoBook(false));
  }, [dispatch]);
  useEffect(() => {
    const data = { photoBookId };
    monitoring.breadcrumb({ category: 'Page', message: 'Viewing - Photobook', level: 'info', data });
  }, [photoBookId]);
  useCover(photoBook);
  useDeletion(photoBook, () => leave(translate('app_photobooks:DeletedElsewhere.message')));

  if (!photoBook) return <MissingContent isLoading={phase === 'loading'} onRetry={load} />;
  const isIncomplete = pages.length < photoBook.order.length;
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      <OpenPhotoBook
        photoBook={photoBook}
        firstInitialization={firstInitialization}
        bookType={bookType as BookType | undefined}
      >
        {isIncomplete && (phase === 'failed' ? <LoadFailure onRetry={load} /> : <LoadingIndicator />)}
      </OpenPhotoBook>
    </OfflineBannerContainer>
  );
}
