import { Image, StyleSheet } from 'react-native';
import envelope from '@/assets/images/Stock_Envelope.png';
import { CompatImage } from '@/components/CompatImage';
import { listPicture } from '../shop/listPicture';
import type { FormattedProduct } from '../shop/types';

interface ProductPictureProps {
  /** As the catalogue has it now. */
  product?: FormattedProduct;
  /** In points. */
  size: number;
}

/** Something that was bought; an envelope when the catalogue has no picture of it. */
export function ProductPicture({ product, size }: ProductPictureProps) {
  const uri = product && listPicture(product);
  const style = [styles.picture, { width: size, height: size }];
  return uri ? (
    <CompatImage small source={{ uri }} resizeMode="cover" style={style} />
  ) : (
    <Image source={envelope} style={style} />
  );
}

const styles = StyleSheet.create({ picture: { borderRadius: 8 } });
