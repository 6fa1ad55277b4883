/*
 * Shows a web page in a frame. An address that `isWebAddress` turns down leaves the frame without
 * a source.
 */
import type { WebPages } from './types';
import { isWebAddress } from './webAddress';

/** Pages that forbid frames stay blank. */
export const { WebView } = {
  WebView: ({ url, title, onLoadEnd }) => (
    <iframe
      src={isWebAddress(url) ? url : undefined}
      title={title}
      onLoad={onLoadEnd}
      style={{ flex: 1, border: 0 }}
    />
  ),
} satisfies WebPages;
