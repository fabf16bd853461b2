import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewState = { url: string; canGoBack: boolean };
export type WebViewHandle = { goBack: () => void };

export type WebViewProps = {
  source: { uri: string } | { html: string };
  ref?: Ref<WebViewHandle>;
  style?: StyleProp<ViewStyle>;
  /**
   * The page finds nothing of an earlier one: no cookies, no cache. On iOS it leaves nothing behind either; Android keeps
   * its cookies until the next private page opens.
   */
  isPrivate?: boolean;
  /** Runs in the page when it has loaded. */
  script?: string;
  onLoadStart?: () => void;
  /** The page has loaded, or failed to. */
  onLoadEnd?: (state: WebViewState) => void;
  /** A new page, or a step back or forward. */
  onNavigate?: (state: WebViewState) => void;
};
