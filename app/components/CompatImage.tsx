import { Image as RemoteImage } from 'expo-image';
import { type JSXElementConstructor, memo } from 'react';
import {
  ActivityIndicator,
  Animated,
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';
import { getColor } from '@/components/theme/colors';
import { useDrawableAddress } from '@/platform/imageAddress';

interface ImageSource {
  uri?: string;
  headers?: Record<string, string>;
}

/** What every image view takes. */
interface ImageViewProps {
  source: ImageSource;
  style?: StyleProp<ImageStyle>;
  resizeMode?: 'cover' | 'contain' | 'stretch';
  tintColor?: string;
  blurRadius?: number;
  accessibilityLabel?: string;
  testID?: string;
  onLoad?: () => void;
  onError?: () => void;
}

export interface CompatImageProps extends Omit<ImageViewProps, 'style'> {
  /** Whether the style holds values that move. */
  animated?: boolean;
  style?: Animated.WithAnimatedValue<StyleProp<ImageStyle>>;
}

type ImageView = JSXElementConstructor<ImageViewProps>;

const plainViews: Record<'still' | 'animated', ImageView> = { still: Image, animated: Animated.Image };

/** These keep what they have fetched. */
const remoteViews: typeof plainViews = {
  still: RemoteImage,
  animated: Animated.createAnimatedComponent(RemoteImage),
};

/** A photo of the library, or a file of the app. */
const onDevice = /^(\/var\/|\/Users\/|ph|assets-library|lowq-assets-library)/;

interface PictureProps extends Omit<ImageViewProps, 'source'> {
  source: ImageSource & { uri: string };
  isAnimated: boolean;
}

function Picture({ source, isAnimated, ...viewProps }: PictureProps) {
  const uri = useDrawableAddress(source.uri);
  const ImageView = (onDevice.test(source.uri) ? plainViews : remoteViews)[isAnimated ? 'animated' : 'still'];
  return <ImageView {...viewProps} source={{ ...source, uri }} />;
}

/** The one view for photos, wherever they lie. */
export const CompatImage = memo(({ animated = false, source, style, ...viewProps }: CompatImageProps) => {
  const { uri } = source;
  const box = [styles.box, style as StyleProp<ImageStyle>];
  if (!uri) {
    return (
      <View style={[box, styles.waiting]}>
        <ActivityIndicator />
      </View>
    );
  }
  return <Picture key={uri} {...viewProps} source={{ ...source, uri }} isAnimated={animated} style={box} />;
});

const styles = StyleSheet.create({
  box: { backgroundColor: getColor('BUTTON_GRAYED_OUT') },
  waiting: { alignItems: 'center', justifyContent: 'center' },
});
