import { useState } from 'react';
import { trackEvent } from '@/core/analytics/tracker';
import { failureText, refusalText } from '@/core/backend/ServiceError';
import { store } from '@/core/store';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { useStillHere } from '@/core/useStillHere';
import { type PrintFormat, templateSize } from '@/media/printFormats/dimensions';
import { clearUploadErrors } from '@/media/uploader/slice';
import { UnusablePhotoError } from '@/media/uploader/uploadFile';
import { go, isOpen } from '@/navigation/go';
import { photoIn } from '@/pictureOrders/localOrders/carryOver';
import type { SlotWithId } from '@/pictureOrders/localOrders/groupSlots';
import type { LocalPicture } from '@/pictureOrders/localOrders/types';
import { uploadPictureForPictureOrder } from '@/pictureOrders/upload/sendOrder';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { dialogs } from '@/platform/dialogs';
import { monitoring } from '@/platform/watchers';
import { cropped, type Edit, fetchEdit, inColour, inGrey, wholeFile } from './edits';

function tell(error: unknown, title: string, event: string, orderId: string, text = failureText(error)) {
  if (error instanceof Abandoned) return;
  trackEvent('user_error', { screen: 'MomentEdit', error_message: event, orderId });
  monitoring.capture(error);
  const isGone = error instanceof UnusablePhotoError;
  dialogs.alert(translate(title), isGone ? translate('app_screens:PhotoEditor.photo_gone') : text);
}

/** The work on one slot. It reaches the order with `save`. */
export function useSlotEdit(slot: SlotWithId, orderId: string) {
  const { templateId, pictureOrderPictureId } = slot;
  const [saved] = useState<Edit>(() => ({ photo: photoIn(slot), rendered: slot.renderedPicture }));
  const [edit, setEdit] = useState(saved);
  const [isBusy, run] = useSingleRun();
  const ensureStillHere = useStillHere();
  const isOnServer = edit === saved && Boolean(slot.userPictureId);

  /** Undefined for an empty slot. */
  const startingPoint = async (): Promise<Edit | undefined> => {
    if (edit.photo) return edit;
    return isOnServer ? fetchEdit(slot, orderId) : undefined;
  };

  const crop = () =>
    run(async () => {
      const fail = (error: unknown) =>
        tell(error, 'app_error:Cropper.Error.title', 'could not crop photo', orderId);
      trackEvent('crop', { templateId, pictureOrderPictureId });
      try {
        const from = await startingPoint();
        if (!from?.photo) return;
        const { width, height } = from.photo;
        const uri = await wholeFile(from.photo, orderId);
        ensureStillHere();
        go('PhotoCropper', {
          photo: { uri, width, height },
          cropSize: (photo) => templateSize(templateId as PrintFormat, photo),
          onDone: async (changes) => {
            try {
              const edited = await cropped(from, changes, orderId);
              if (isOpen('PhotoCropper')) setEdit(edited);
              return true;
            } catch (error) {
              fail(error);
              return false;
            }
          },
        });
      } catch (error) {
        fail(error);
      }
    });

  const toggleGrey = () =>
    run(async () => {
      const isGrey = edit.rendered?.isGrayscale;
      trackEvent(isGrey ? 'revert_grayscale' : 'convertToGrayscale', { templateId, pictureOrderPictureId });
      try {
        const from = await startingPoint();
        if (from) setEdit(isGrey ? inColour(from) : await inGrey(from, orderId));
      } catch (error) {
        tell(error, 'app_error:GrayScale.Error.title', 'could not grayscale image', orderId);
      }
    });

  /** Resolves with whether the slot is as it is shown, here and on the server. */
  const save = async (): Promise<boolean> => {
    if (isOnServer) return true;
    const { photo, rendered: renderedPicture } = edit;
    if (!photo) return false;
    let isSaved = false;
    await run(async () => {
      try {
        const choice = { localPictureAsset: photo, renderedPicture };
        await uploadPictureForPictureOrder({ ...choice, pictureOrderPictureId, orderId, templateId });
        isSaved = true;
      } catch (error) {
        store.dispatch(clearUploadErrors(orderId));
        // It stays in the slot and goes up later, unless it is gone.
        if (error instanceof UnusablePhotoError) setEdit({});
        tell(
          error,
          'app_error:something_went_wrong_title',
          'could not save PictureOrderPicture',
          orderId,
          refusalText(error) ?? translate('app_screens:PhotoEditor.not_saved'),
        );
      }
    });
    return isSaved;
  };

  return {
    edit,
    /** What the slot prints when it is saved. */
    shown: isOnServer ? slot : { templateId, userPicture: edit.photo, renderedPicture: edit.rendered },
    isEmpty: !edit.photo && !isOnServer,
    isBusy,
    /** Without a photo it leaves the slot empty. */
    pick: (photo?: LocalPicture) => setEdit({ photo }),
    crop,
    toggleGrey,
    save,
  };
}
