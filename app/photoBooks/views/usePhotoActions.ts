import { trackEvent } from '@/core/analytics/tracker';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { dialogs } from '@/platform/dialogs';
import type { DialogButton } from '@/platform/dialogs/types';
import type { TemplateElement } from '../layouts/types';
import { selectPhotoByIdentifier } from '../photoBooks/selectors';
import { type PhotoBookElement, ResourceState } from '../photoBooks/types';
import { isNowhere } from '../photos/devicePictures';
import { cropPhotoBookImage, fitPhoto, removePhoto } from '../photos/editing';
import { pictureOf } from '../photos/fetching';
import { selectElementState } from '../sync/resourceStates';
import { retryPhotoBook } from '../sync/road';
import { useDrawnPage } from './PhotoBookPageContext';

const label = (action: 'crop' | 'fit' | 'delete' | 'cancel') =>
  translate(`app_photobooks:EditSpread.image.action.${action}`);

/** What a press on a place for a photo does while the page is edited. */
export function usePhotoActions(place: TemplateElement, element?: PhotoBookElement): () => void {
  const { photoBook, page, template, imagePressCallback } = useDrawnPage();
  const photo = useAppSelector((state) => selectPhotoByIdentifier(state, element?.content));
  const ids = { photoBookId: photoBook?.id ?? '', pageId: page?.id ?? '', elementId: place.id };
  const hasFailed = useAppSelector((state) => selectElementState(state, ids)) === ResourceState.Error;
  if (!photo || !photoBook || !page) return () => imagePressCallback?.(place.id);

  const placed = { photo, place, template, photoBook, pageId: page.id };
  const action = (
    name: 'crop' | 'fit' | 'delete',
    run: (photo: typeof placed) => void,
    style?: DialogButton['style'],
  ): DialogButton => ({
    text: label(name),
    style,
    onPress: () => {
      trackEvent(`edit_photo_action_${name}`, ids);
      run(placed);
    },
  });
  return () => {
    trackEvent('edit_photo_actions_display', ids);
    if (hasFailed) retryPhotoBook(photoBook.id);
    const isUsable = !hasFailed && !isNowhere(pictureOf(photo, element?.croppedContent).file);
    dialogs.alert(
      translate('app_photobooks:EditSpread.image.actions.label'),
      undefined,
      [
        ...(isUsable ? [action('crop', cropPhotoBookImage), action('fit', fitPhoto)] : []),
        action('delete', removePhoto, 'destructive'),
        // Android shows three buttons at most: there a press beside them cancels.
        {
          text: label('cancel'),
          style: 'cancel',
          onPress: () => trackEvent('edit_photo_action_cancel', ids),
        },
      ],
      { cancelable: true },
    );
  };
}
