/*
 * Lays out a logo, a text and an optional picture from top to bottom. The caller draws the picture
 * through `renderImage`, using the styles handed to it, so that it fills the height left below the
 * text.
 */
import type { ReactNode } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { FotellaLogo } from '@/components/Logo/FotellaLogo';
import { ItalicText } from '@/components/Text/ItalicText';
import { useResponsiveSize } from '@/components/theme/useResponsiveSize';
import { device } from '@/platform/device';

interface SlideProps {
  slideText: string;
  /**
   * Can change the size and the line height, as it comes after them, but not the colour: black is
   * applied last.
   */
  slideTextStyle?: StyleProp<TextStyle>;
  slideTextContainerStyle?: StyleProp<ViewStyle>;
  renderImage?: (styles: { viewStyle: ViewStyle; imageStyle: ImageStyle }) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** One page of an onboarding carousel. */
export function Slide({
  slideText,
  slideTextStyle,
  slideTextContainerStyle,
  renderImage,
  style,
}: SlideProps) {
  // Used as font size and line height alike.
  const size = useResponsiveSize()(2.5);
  return (
    <View style={[styles.slide, style]}>
      <View style={styles.logo}>
        <FotellaLogo onboarding tintColor="black" />
      </View>
      <View style={[styles.textContainer, slideTextContainerStyle]}>
        <ItalicText style={[styles.text, { fontSize: size, lineHeight: size }, slideTextStyle, styles.black]}>
          {slideText}
        </ItalicText>
      </View>
      {renderImage?.({ viewStyle: styles.view, imageStyle: styles.image })}
    </View>
  );
}

/**
 * The logo's top margin is worked out once, when the module loads. `image` takes its full height
 * from `view`, so the two belong together.
 */
const styles = StyleSheet.create({
  slide: { flex: 1 },
  logo: { alignItems: 'center', marginTop: device.hasNotch ? 40 : 10 },
  textContainer: { alignItems: 'center', paddingHorizontal: 40 },
  text: { padding: 8, textAlign: 'center' },
  black: { color: 'black' },
  view: { flex: 1, alignItems: 'center', overflow: 'hidden' },
  image: { height: '100%', resizeMode: 'contain' },
});
