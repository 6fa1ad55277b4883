import { Image as RemoteImage } from 'expo-image';
import { type JSXElementConstructor, memo, useEffect, useRef, useState } from 'react';
import {
  Animated,
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { getColor } from '@/components/theme/colors';
import { animationDriver } from '@/platform/animationDriver';
import { connectivity } from '@/platform/connectivity';
import { useDrawableAddress } from '@/platform/imageAddress';
import { PhotoPlaceholderIcon } from './Icons/PhotoPlaceholderIcon';
import { Late } from './Late';
import { Spinner } from './Spinner';

interface ImageSource {
  uri?: string;
  headers?: Record<string, string>;
}

/** What every image view takes. */
interface ImageViewProps {
  source: ImageSource;
  resizeMode?: 'cover' | 'contain' | 'stretch';
  tintColor?: string;
  blurRadius?: number;
  accessibilityLabel?: string;
  testID?: string;
  onLoad?: () => void;
  onError?: () => void;
}

export interface CompatImageProps extends ImageViewProps {
  /** Whether the style holds values that move. */
  animated?: boolean;
  /** For one of several photos on the screen, whose originals would be slow to draw. */
  small?: boolean;
  /** It is there at once when it has arrived: for a photo that takes the place of another. */
  unfaded?: boolean;
  /** Of the box that the picture fills. */
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
}

type ImageView = JSXElementConstructor<ImageViewProps & { style?: StyleProp<ImageStyle> }>;

const PlainView: ImageView = Image;
/** Keeps what it has fetched. */
const RemoteView: ImageView = RemoteImage;

/** A photo of the library, or a file of the app. */
const onDevice = /^(\/var\/|\/Users\/|ph|assets-library|lowq-assets-library)/;

/** In milliseconds. A picture that is there as soon is not faded in: lists would flicker, and scroll less well. */
const AT_ONCE = 300;

/** In milliseconds, after each failure in a row. Then it waits for a new connection. */
const TRIES_AGAIN = [3000, 15_000, 60_000];

/** Browsers would wait until a picture is almost in sight. Lists draw only what is near it anyway. */
const eager = { loading: 'eager' } as const;

type PictureProps = ImageViewProps & { source: { uri: string } } & Pick<
    CompatImageProps,
    'small' | 'unfaded'
  >;

function Picture({ source, small, unfaded, onLoad, onError, ...viewProps }: PictureProps) {
  const uri = useDrawableAddress(source.uri, small);
  const [state, setState] = useState<'expected' | 'awaited' | 'arrived' | 'failed'>('expected');
  const patience = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [failures, setFailures] = useState(0);
  useEffect(() => {
    patience.current = setTimeout(() => setState('awaited'), AT_ONCE);
    return () => clearTimeout(patience.current);
  }, []);
  const end = (next: 'arrived' | 'failed') => {
    clearTimeout(patience.current);
    setState((current) => (next === 'arrived' && current === 'expected' ? current : next));
  };
  if (state === 'failed') {
    const retry = () => setState('awaited');
    return <Missing label={viewProps.accessibilityLabel} after={TRIES_AGAIN[failures - 1]} onRetry={retry} />;
  }
  const ImageView = onDevice.test(source.uri) ? PlainView : RemoteView;
  return (
    <>
      {/* Browsers frame an image that has no address yet. */}
      {uri && (
        <ImageView
          {...viewProps}
          {...eager}
          // Without a text a screen reader would read the address out.
          accessibilityLabel={viewProps.accessibilityLabel ?? ''}
          source={{ ...source, uri }}
          onLoad={() => {
            end('arrived');
            onLoad?.();
          }}
          onError={() => {
            end('failed');
            setFailures(failures + 1);
            onError?.();
          }}
          style={StyleSheet.absoluteFill}
        />
      )}
      {state !== 'expected' && !unfaded && <Cover isLifted={state === 'arrived'} />}
    </>
  );
}

/** Lies over a picture that is awaited, and fades when it has arrived. */
function Cover({ isLifted }: { isLifted: boolean }) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (isLifted) Animated.timing(opacity, { toValue: 0, duration: 250, ...animationDriver }).start();
  }, [isLifted, opacity]);
  return (
    <Animated.View style={[styles.box, styles.cover, { opacity }]}>
      {!isLifted && (
        <Late>
          <Spinner />
        </Late>
      )}
    </Animated.View>
  );
}

/** Stands for a picture that could not be loaded. It tries again after a while, and when the connection is back. */
function Missing({ label, after, onRetry }: { label?: string; after?: number; onRetry: () => void }) {
  const retry = useRef(onRetry);
  useEffect(() => {
    if (after === undefined) return;
    const timer = setTimeout(() => retry.current(), after);
    return () => clearTimeout(timer);
  }, [after]);
  useEffect(() => {
    let wasConnected: boolean | null = true;
    return connectivity.subscribe(({ isConnected }) => {
      if (isConnected && !wasConnected) retry.current();
      wasConnected = isConnected;
    });
  }, []);
  return (
    <View role="img" accessibilityLabel={label} aria-hidden={!label}>
      <PhotoPlaceholderIcon stroke={getColor('FADED_TEXT')} />
    </View>
  );
}

/**
 * The one view for photos, wherever they lie: on the web, in the library or among the app's files. Its box is grey
 * until the photo fades in.
 */
export const CompatImage = memo(({ animated = false, source, style, ...viewProps }: CompatImageProps) => {
  const { uri } = source;
  const Box = animated ? Animated.View : View;
  return (
    <Box style={[styles.box, style as StyleProp<ViewStyle>]}>
      {uri ? <Picture key={uri} {...viewProps} source={{ ...source, uri }} /> : <Spinner />}
    </Box>
  );
});

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: getColor('BUTTON_GRAYED_OUT'),
  },
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
});
