import type { JSXElementConstructor } from 'react';

export interface WebViewProps {
  /** Anything but a web address shows an empty page. */
  url: string;
  /** What a screen reader calls the page. */
  title: string;
  /** Sent with the request on phones; browsers send none for a frame. */
  headers?: Record<string, string>;
  /** Each time that a page has loaded, or has failed to. */
  onLoadEnd: () => void;
}

/** A web page that fills the view around it. */
export interface WebPages {
  WebView: JSXElementConstructor<WebViewProps>;
}
