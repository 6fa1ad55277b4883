import { Image, StyleSheet } from 'react-native';
import { CompatImage } from '@/components/CompatImage';
import { TEMPLATE_THUMBNAILS } from '../layouts/templateThumbnails';
import { pictureOfLayout } from '../photos/fetching';
import { useDevicePicture } from './useDevicePicture';

/** A picture that belongs to the layout: the app brings those of the usual ones along. */
export function LayoutPicture({ reference = '' }: { reference?: string }) {
  const identifier = reference.replaceAll('/', '-').replace(/\.\w+$/, '');
  const own = TEMPLATE_THUMBNAILS[`thumb_${identifier}`];
  return own ? (
    <Image source={own} resizeMode="cover" style={styles.fill} />
  ) : (
    <Fetched reference={reference} />
  );
}

function Fetched({ reference }: { reference: string }) {
  const { uri, onError } = useDevicePicture(reference ? pictureOfLayout(reference) : undefined);
  return <CompatImage source={{ uri }} resizeMode="cover" onError={onError} style={styles.fill} />;
}

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
