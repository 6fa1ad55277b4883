import { WebView as LibraryWebView } from 'react-native-webview';
import type { WebPages } from './types';
import { isWebAddress } from './webAddress';

export const { WebView } = {
  WebView: ({ url, title, onLoadEnd }) => (
    <LibraryWebView
      accessibilityLabel={title}
      source={{ uri: isWebAddress(url) ? url : 'about:blank' }}
      onLoadEnd={onLoadEnd}
      androidLayerType="software"
    />
  ),
} satisfies WebPages;
