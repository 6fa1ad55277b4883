import { StyleSheet, View } from 'react-native';
import { CompatImage } from '@/components/CompatImage';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { PhotoIconSmall } from '@/components/Icons/PhotoIconSmall';
import { WarningTriangleIcon } from '@/components/Icons/WarningTriangleIcon';
import { Late } from '@/components/Late';
import { Spinner } from '@/components/Spinner';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import type { TemplateElement } from '../layouts/types';
import { getPhotoBookSettings, selectPhotoByIdentifier } from '../photoBooks/selectors';
import type { ImagePosition, PhotoBookElement } from '../photoBooks/types';
import { isNotFound } from '../photos/devicePictures';
import { pictureOf } from '../photos/fetching';
import { PhotoNotice } from './PhotoNotice';
import { photoStyle } from './photoStyle';
import { useDevicePicture } from './useDevicePicture';

interface PhotoBookImageViewProps {
  element: PhotoBookElement;
  /** In the units of the layout. */
  position: ImagePosition;
  place: TemplateElement;
  /** Of the place on the screen. */
  size: { width: number; height: number };
}

/** A member's photo as it will be printed in its place: moved, scaled and turned, or cut out to fill it. */
export function PhotoBookImageView({ element, position, place, size }: PhotoBookImageViewProps) {
  const table = useTable();
  const { content, croppedContent } = element;
  const photo = useAppSelector((state) => selectPhotoByIdentifier(state, content));
  const isDebugged = useAppSelector((state) => getPhotoBookSettings(state)?.debugThumbnails);
  const picture = useDevicePicture(photo && pictureOf(photo, croppedContent));

  if (content === 'preparing') {
    const text = translate('app_photobooks:PhotoBook.State.preparing');
    return <PhotoNotice icon={<PhotoIconSmall />} text={text} width={size.width} />;
  }
  if (!photo) {
    const text = translate('app_photobooks:photo.unknown_error_label');
    return <PhotoNotice icon={<WarningTriangleIcon />} text={text} width={size.width} />;
  }
  if (picture.error) {
    const isNowhere = isNotFound(picture.error);
    const icon = isNowhere ? 'alert' : 'refresh';
    const text = translate(
      isNowhere ? 'app_photobooks:photo.imageNotFound.label' : 'app_photobooks:photo.reload_label',
    );
    return (
      <PhotoNotice
        icon={<BitmapIcon icon={icon} tintColor={table['colors-alert']} iconStyle={styles.icon} />}
        text={text}
        width={size.width}
        onPress={isNowhere ? undefined : picture.retry}
      />
    );
  }
  if (!picture.uri) {
    return (
      <View style={[styles.fill, styles.centred]}>
        <Late>
          <Spinner size="small" />
        </Late>
      </View>
    );
  }
  return (
    <CompatImage
      small={Boolean(croppedContent)}
      source={{ uri: picture.uri }}
      resizeMode="cover"
      onError={picture.onError}
      style={[
        croppedContent ? styles.fill : photoStyle(photo, position, place, size),
        isDebugged && styles.debugged,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  icon: { width: 20, height: 20 },
  debugged: { borderWidth: 4, borderColor: 'green', backgroundColor: 'pink' },
});
