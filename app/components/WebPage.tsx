/*
 * Mounts the web view at once, since it can only load while mounted, and covers it with a white
 * sheet until `onLoadEnd` arrives.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { WebView } from '@/platform/webView';
import type { WebViewProps } from '@/platform/webView/types';
import { LoadingHeart } from './LoadingHeart';

/** A web page, and a heart until it is there. */
export function WebPage(page: Omit<WebViewProps, 'onLoadEnd'>) {
  // It is never set back to false, so a later load in the same view does not bring the heart back.
  const [hasLoaded, setLoaded] = useState(false);
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <WebView {...page} onLoadEnd={() => setLoaded(true)} />
      {!hasLoaded && (
        <View style={[StyleSheet.absoluteFill, styles.screen]}>
          <LoadingHeart />
        </View>
      )}
    </SafeAreaView>
  );
}

/**
 * Shared by the screen and the sheet: the white is what hides a half-drawn page.
 */
const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'white' } });
