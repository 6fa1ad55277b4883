/*
 * Shows a web page in the library's view, with the caller's headers. An address that
 * `isWebAddress` turns down is replaced by 'about:blank'.
 */
import { WebView as LibraryWebView } from 'react-native-webview';
import type { WebPages } from './types';
import { isWebAddress } from './webAddress';

export const { WebView } = {
  WebView: ({ url, title, headers, onLoadEnd }) => (
    <LibraryWebView
      accessibilityLabel={title}
      source={{ uri: isWebAddress(url) ? url : 'about:blank', headers }}
      onLoadEnd={onLoadEnd}
      androidLayerType="software"
    />
  ),
} satisfies WebPages;
