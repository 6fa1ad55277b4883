import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { WebView } from '@/platform/webView';
import { LoadingHeart } from './LoadingHeart';

export interface WebViewScreenParams {
  url: string;
  /** For the header. */
  title: string;
  /** Called by the header's way back before it leaves. */
  handleBack?: () => void;
}

/** A web page inside the app. */
export function WebViewScreen({ route }: { route: { params: WebViewScreenParams } }) {
  const { url, title } = route.params;
  const [hasLoaded, setLoaded] = useState(false);
  return (
    <SafeAreaView style={styles.screen}>
      <WebView url={url} title={title} onLoadEnd={() => setLoaded(true)} />
      {!hasLoaded && (
        <View style={[StyleSheet.absoluteFill, styles.screen]}>
          <LoadingHeart />
        </View>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'white' } });
