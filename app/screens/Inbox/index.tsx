import { useEffect, useState } from 'react';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { useTable } from '@/components/theme/ThemeProvider';
import { errorToast, failureToast } from '@/components/toasts/failures';
import { trackEvent, trackScreenChange } from '@/core/analytics/tracker';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { deleteSharedPhotos, getSharedPhotos, type SharedPhotoName } from '@/media/sharedImages/operations';
import { getSharedFiles, removedSharedDir, type SharedFile } from '@/media/sharedImages/sharedFiles';
import {
  selectSharedImages,
  selectSharedImagesLoading,
  selectUserSharedImages,
  setSharedImages,
} from '@/media/sharedImages/slice';
import { ScreenMessage } from '@/navigation/ScreenMessage';
import { InboxEmptyPresentational } from './InboxEmptyPresentational';
import { InboxInviteButton } from './InboxInviteButton';
import { InboxPresentational } from './InboxPresentational';

/** What other apps have handed over. */
function useSharedFiles() {
  const [files, setFiles] = useState<SharedFile[]>([]);
  const read = () => getSharedFiles().then(setFiles, () => setFiles([]));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    read();
  }, []);

  const clear = async () => {
    trackEvent('clear_shared_files_from_inbox');
    try {
      await removedSharedDir();
      trackEvent('clear_shared_files_success');
      read();
    } catch {
      trackEvent('clear_shared_files_error');
    }
  };
  return { files, clear };
}

/** The photos that others have sent to the member. */
export function Inbox() {
  const dispatch = useAppDispatch();
  const images = useAppSelector(selectSharedImages);
  const photos = useAppSelector(selectUserSharedImages);
  const isLoading = useAppSelector(selectSharedImagesLoading);
  const { files, clear } = useSharedFiles();
  const [hasFailed, setFailed] = useState(false);

  const load = async () => {
    setFailed(false);
    try {
      await dispatch(getSharedPhotos());
    } catch (error) {
      setFailed(true);
      failureToast(error);
    }
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    load();
  }, []);

  const isEmpty = !photos.length && !files.length;
  useEffect(() => trackScreenChange(isEmpty ? 'inbox_empty' : 'inbox'), [isEmpty]);

  const refresh = () => {
    trackEvent('inbox_refresh');
    load();
  };

  /** They are gone at once; what could not be deleted comes back. */
  const deletePhotos = async (selection: SharedPhotoName[]) => {
    const showWithout = (gone: SharedPhotoName[]) =>
      dispatch(
        setSharedImages({
          images: images.filter(
            ({ name, source }) => !gone.some((photo) => photo.name === name && photo.source === source),
          ),
        }),
      );
    showWithout(selection);
    const left = await dispatch(deleteSharedPhotos(selection));
    if (left.length === 0) {
      load();
      return;
    }
    showWithout(selection.filter((photo) => !left.includes(photo)));
    errorToast(translate('app_inbox:DeletePhotos.failed', { count: left.length }));
  };

  return (
    <OfflineBannerContainer style={{ backgroundColor: useTable()['background-primary'] }}>
      {isEmpty && hasFailed && (
        <ScreenMessage
          title={translate('app_error:General.Error.title')}
          text={translate('app_error:General.Error.description')}
          button={translate('web-app:SendSlide.album.sentError.button')}
          onPress={load}
        />
      )}
      {isEmpty && !hasFailed && <InboxEmptyPresentational onRefresh={refresh} loading={isLoading} />}
      {!isEmpty && (
        <InboxPresentational
          sharedPhotos={photos}
          sharedFiles={files}
          onRefresh={refresh}
          deletePhotos={deletePhotos}
          clearSharedByYouImages={clear}
        />
      )}
      <InboxInviteButton />
    </OfflineBannerContainer>
  );
}
