import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import splashPicture from '@/assets/fotella-splashscreen.png';
import { SplashScreenAnimation } from '@/components/indicators/SplashScreenAnimation';
import type { ColorScheme } from '@/platform/appearance/types';
import { platformName } from '@/platform/device';
import { screen } from '@/platform/screen';

interface SplashScreenProps {
  themeSettings?: ColorScheme;
  /** Called once, when the splash has played. */
  callback: () => void;
}

/** Android takes its launch picture away with a fade: the splash stands below it by then. */
const LAUNCH_PICTURE_STAYS = 300;
const STILL_PICTURE_STAYS = 100;

export const splashColors = (scheme?: ColorScheme) =>
  scheme === 'dark' ? { background: '#666666', tint: '#FFFFFF' } : { background: '#FFFFFF', tint: '#000000' };

export function SplashScreen({ themeSettings, callback }: SplashScreenProps) {
  const [animating, setAnimating] = useState(false);
  const { background, tint } = splashColors(themeSettings);

  useEffect(() => {
    const launchPicture = setTimeout(
      screen.hideLaunchPicture,
      platformName() === 'android' ? LAUNCH_PICTURE_STAYS : 0,
    );
    const still = setTimeout(() => setAnimating(true), STILL_PICTURE_STAYS);
    return () => {
      clearTimeout(launchPicture);
      clearTimeout(still);
    };
  }, []);

  return (
    <View testID="splash_screen" style={[styles.screen, { backgroundColor: background }]}>
      {animating ? (
        <SplashScreenAnimation color={tint} onAnimationFinish={callback} />
      ) : (
        <Image source={splashPicture} resizeMode="contain" tintColor={tint} style={styles.picture} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  picture: { width: '100%', aspectRatio: 1 },
});
