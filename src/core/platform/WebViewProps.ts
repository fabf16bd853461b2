import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewState = { url: string; canGoBack: boolean };
export type WebViewHandle = { goBack: () => void };

export type WebViewProps = {
  source: { uri: string } | { html: string };
  ref?: Ref<WebViewHandle>;
  style?: StyleProp<ViewStyle>;
  /** Nothing of the page outlives the view: no cookies, no storage, no cache. */
  isPrivate?: boolean;
  /** Runs in the page when it has loaded. In it, `ReactNativeWebView.postMessage(text)` reaches `onMessage`. */
  script?: string;
  onMessage?: (text: string) => void;
  onLoadStart?: () => void;
  /** The page has loaded, or failed to. */
  onLoadEnd?: (state: WebViewState) => void;
  /** A new page, or a step back or forward. */
  onNavigate?: (state: WebViewState) => void;
};
