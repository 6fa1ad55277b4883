import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Carousel } from '@/components/Carousel/Carousel';
import { CompatImage } from '@/components/CompatImage';
import type { FormattedProduct } from '@/shop/shop/types';
import { ProductVideo } from './ProductVideo';

interface Medium {
  uri: string;
  isVideo?: boolean;
}

/** The first picture, then the videos, then the other pictures. */
function mediaOf({ imageSrc = [], videoSrc = [] }: FormattedProduct): Medium[] {
  const [first = [], ...others] = imageSrc.map((uri) => ({ uri: uri.trim() }));
  const videos = videoSrc.map((uri) => ({ uri, isVideo: true }));
  return [first, videos, others].flat().filter(({ uri }) => uri);
}

interface MediaCarouselProps {
  product: FormattedProduct;
  title: string;
}

const HEIGHT = 430;
/** Of the window: title and price stay in sight on a short phone. */
const TALLEST = 0.55;

export function MediaCarousel({ product, title }: MediaCarouselProps) {
  const height = Math.min(HEIGHT, TALLEST * useWindowDimensions().height);
  return (
    <Carousel
      key={product.key}
      label={title}
      items={mediaOf(product)}
      keyOf={({ uri }) => uri}
      renderItem={({ uri, isVideo }) => (
        <View style={[styles.medium, { height }]}>
          {isVideo ? (
            <ProductVideo url={uri} />
          ) : (
            <CompatImage
              accessibilityLabel={title}
              source={{ uri }}
              resizeMode="cover"
              style={styles.picture}
            />
          )}
        </View>
      )}
      peek={16}
      loops
    />
  );
}

const styles = StyleSheet.create({
  medium: { overflow: 'hidden', borderRadius: 40 },
  picture: { flex: 1 },
});
