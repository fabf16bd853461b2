import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { appAddress } from './appAddress';
import { openLink } from './links';
import type { WebViewProps } from './WebViewProps';

const ALL = ['*'];
const ignore = () => {};

/** A web page inside a screen. */
export function WebView({ source, ref, style, isPrivate, script, onLoadStart, onLoadEnd, onNavigate }: WebViewProps) {
  const page = useRef<NativeWebView<object>>(null);
  useImperativeHandle(ref, () => ({ goBack: () => page.current?.goBack() }), []);

  /** An app's address goes to the system unasked: asked first, it denies every app that ours hasn't declared. */
  function isPage({ url }: { url: string }) {
    const outside = appAddress(url);
    if (!outside) return true;
    openLink(outside.app).catch(() => {
      if (outside.page) page.current?.injectJavaScript(`location.assign(${JSON.stringify(outside.page)}); true;`);
    });
    return false;
  }

  return (
    <NativeWebView<object>
      ref={page}
      source={source}
      style={style}
      originWhitelist={ALL}
      onShouldStartLoadWithRequest={isPage}
      setSupportMultipleWindows={false} // Android would open a bank's new window where nobody sees it
      incognito={isPrivate}
      cacheEnabled={!isPrivate}
      injectedJavaScript={script}
      onMessage={script ? ignore : undefined} // iOS runs a script only in pages that may send messages
      onLoadStart={onLoadStart}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.(nativeEvent)}
      onNavigationStateChange={onNavigate}
    />
  );
}
