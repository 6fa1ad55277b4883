import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { useTable } from '@/components/theme/ThemeProvider';
import { failureToast } from '@/components/toasts/failures';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { isEnglish } from '@/core/texts/isEnglish';
import { translate } from '@/core/texts/translate';
import { checkImageQuality } from '@/media/printFormats/dimensions';
import { sharedImagesSelector } from '@/media/sharedImages/slice';
import { go, goBack } from '@/navigation/go';
import { preload } from '@/navigation/LazyScreen';
import type { ScreenProps } from '@/navigation/routes/params';
import { photoCropper } from '@/navigation/routes/photoCropper';
import { photoIn } from '@/pictureOrders/localOrders/carryOver';
import { groupSlots, type SlotWithId } from '@/pictureOrders/localOrders/groupSlots';
import { updateLocalPicturesOfOrder } from '@/pictureOrders/localOrders/operations';
import { selectLocalPictureOrder } from '@/pictureOrders/localOrders/slice';
import type { LocalOrder, LocalPicture } from '@/pictureOrders/localOrders/types';
import { OrderContext } from '@/pictureOrders/OrderContext';
import { updateLocalPhotoPaths } from '@/pictureOrders/photoFiles';
import { handleNativeMomentSelectorForPictureOrderPromise } from '@/pictureOrders/selectOrderPhotos';
import { UploadBar } from '@/pictureOrders/views/UploadBar';
import { EditBar } from './EditBar';
import { PhotoPool } from './PhotoPool';
import { SlotPreview } from './SlotPreview';
import { useSlotEdit } from './useSlotEdit';
import { Warning } from './Warning';

/** Where the member chooses the photo of one print, crops it and takes its colours. */
export function MomentEdit(screen: ScreenProps<'MomentEdit'>) {
  const { order: { orderId = '' } = {} } = useContext(OrderContext);
  const order = useAppSelector((state) => selectLocalPictureOrder(state, orderId));
  if (!order) return null;
  const slots = Object.values(groupSlots(order.pictures)).flat();
  const slot = slots.find((one) => one.pictureOrderPictureId === screen.route.params?.pictureOrderPictureId);
  return slot ? <SlotEditor {...screen} order={order} slot={slot} slots={slots} /> : null;
}

interface SlotEditorProps extends ScreenProps<'MomentEdit'> {
  order: LocalOrder;
  slot: SlotWithId;
  slots: SlotWithId[];
}

function SlotEditor({ navigation, order, slot, slots }: SlotEditorProps) {
  const { orderId, createdAt, localPictures } = order;
  const table = useTable();
  const dispatch = useAppDispatch();
  const inboxSharedPhotos = useAppSelector(sharedImagesSelector);
  const { edit, shown, isEmpty, isBusy, pick, crop, toggleGrey, save } = useSlotEdit(slot, orderId);
  const [warning, setWarning] = useState('');
  const [isTooSmall, setTooSmall] = useState(false);

  const saveAndLeave = useEffectEvent(async () => {
    if (isEmpty) setWarning(translate('app_screens:PhotoEditor.select_photo_before_saving'));
    else if ((await save()) && navigation.isFocused()) goBack();
  });
  useEffect(() => {
    preload(photoCropper).catch(() => {});
  }, []);
  // The header has the button.
  useEffect(() => {
    navigation.setParams({ savePictureOrderPicture: () => saveAndLeave(), isLoadingImage: isBusy });
  }, [navigation, isBusy]);

  const choose = (photo: LocalPicture) => {
    pick(photo);
    const others = slots.filter(
      (one) => one.pictureOrderPictureId !== slot.pictureOrderPictureId && photoIn(one)?.uri === photo.uri,
    );
    const nameOf = ({ templateId }: (typeof others)[number]) =>
      isEnglish() ? templateId : translate(`app_common:template-${templateId}`);
    const templates = [...new Set(others.map(nameOf))].join(', ').toUpperCase();
    setWarning(templates && translate('app_screens:PhotoEditor.photo_already_used', { templates }));
    setTooSmall(checkImageQuality(photo.width, photo.height, slot.templateId));
  };

  const addPhotos = async () => {
    const { photos } = await handleNativeMomentSelectorForPictureOrderPromise({
      order: { orderId, createdAt },
      localPictures: Object.values(localPictures),
      inboxSharedPhotos,
    });
    try {
      const chosen = await updateLocalPhotoPaths(photos, orderId);
      dispatch(updateLocalPicturesOfOrder(orderId, chosen));
      const { uri = '' } = edit.photo ?? {};
      if (uri in localPictures && !chosen.some((photo) => photo.uri === uri)) pick();
    } catch (error) {
      failureToast(error);
    }
  };

  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      <View style={styles.stage}>
        <SlotPreview slot={shown} orderId={orderId} isBusy={isBusy} onPress={isEmpty ? addPhotos : crop} />
        <EditBar
          disabled={isBusy || isEmpty}
          isGrey={edit.rendered?.isGrayscale ?? false}
          onGrey={toggleGrey}
          onCrop={crop}
        />
        <View style={styles.warnings}>
          {warning !== '' && <Warning>{warning}</Warning>}
          {isTooSmall && (
            <Warning onPress={() => go('ResolutionExplanationModal')}>
              {translate('app_screens:PhotoEditor.quality_warning')}
            </Warning>
          )}
        </View>
      </View>
      <PhotoPool
        photos={Object.values(localPictures)}
        used={new Set(slots.map((one) => photoIn(one)?.uri))}
        current={edit.photo}
        isBusy={isBusy}
        onPick={choose}
        onAdd={addPhotos}
      />
      <UploadBar orderId={orderId} />
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, backgroundColor: '#333333' },
  warnings: { position: 'absolute', top: 0, width: '100%' },
});
