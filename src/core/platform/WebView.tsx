import type { Ref } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewProps } from './WebViewProps';

/** A web page inside a screen. */
export function WebView({ source, ref, style, isPrivate, script, onMessage, onLoadStart, onLoadEnd, onNavigate }: WebViewProps) {
  return (
    <NativeWebView<object>
      ref={ref as Ref<NativeWebView<object>>}
      source={source}
      style={style}
      originWhitelist={'html' in source ? ['*'] : undefined}
      incognito={isPrivate}
      cacheEnabled={!isPrivate}
      injectedJavaScript={script}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onLoadStart={onLoadStart}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.(nativeEvent)}
      onNavigationStateChange={onNavigate}
    />
  );
}
