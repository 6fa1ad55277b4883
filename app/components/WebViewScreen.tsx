import { WebPage } from './WebPage';

export interface WebViewScreenParams {
  url: string;
  /** For the header. */
  title: string;
  /** Called by the header's way back before it leaves. */
  handleBack?: () => void;
}

/** A web page inside the app. */
export const WebViewScreen = ({ route }: { route: { params: WebViewScreenParams } }) => (
  <WebPage url={route.params.url} title={route.params.title} />
);
