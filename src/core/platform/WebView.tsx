import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { Trouble } from '../../theme/controls/Trouble';
import { useLook } from '../../theme/useLook';
import { appAddress, pageAddress } from './appAddress';
import { openLink } from './links';
import type { WebViewProps } from './WebViewProps';

const ALL = ['*'];
const ignore = () => {};
const NOWHERE = { url: 'about:blank', canGoBack: false };

/** What the system's view takes. iOS closes the whole app at an address without a host, as "about:blank" is one. */
function loadable(source: WebViewProps['source']) {
  if (!('uri' in source)) return source;
  return source.uri === NOWHERE.url ? { html: '' } : { uri: pageAddress(source.uri) };
}

/** A web page inside a screen. */
export function WebView({ source, ref, style, isPrivate, script, onLoadStart, onLoadEnd, onNavigate }: WebViewProps) {
  const page = useRef<NativeWebView<object>>(null);
  const shown = loadable(source);
  const [view, setView] = useState({ opened: 1, isGone: false });
  const isThere = useRef(false);
  useImperativeHandle(ref, () => ({ goBack: () => page.current?.goBack() }), []);

  /**
   * Begins where the page began. What broke off may have been a bank's form: loaded again, iOS would send it a second time, and
   * Android would neither send it nor say so.
   */
  function openAnew() {
    isThere.current = false;
    setView({ opened: view.opened + 1, isGone: false });
    onNavigate?.(NOWHERE);
  }

  /**
   * On iOS the same view can load again, with all that the page knew of the client. It has forgotten its address by then, and so
   * begins where the page began; a later release of the package may go on where it was.
   */
  function reload() {
    isThere.current = false;
    page.current?.reload();
  }

  /** When memory is short the system ends pages that nobody looks at, such as a bank's while the client is in its app. */
  function comeBack(open: () => void) {
    if (isThere.current) return open();
    setView({ ...view, isGone: true }); // it would end again and again
    onLoadEnd?.(NOWHERE);
  }

  /** An app's address goes to the system unasked: asked first, it denies every app that ours hasn't declared. */
  function isPage({ url, navigationType }: { url: string; navigationType?: string }) {
    // The page that is to come back was the answer to a form.
    if (navigationType === 'formresubmit' && !isThere.current) {
      openAnew();
      return false;
    }
    const outside = appAddress(url);
    if (!outside) return true;
    openLink(outside.app).catch(() => {
      if (outside.page) page.current?.injectJavaScript(`location.assign(${JSON.stringify(outside.page)}); true;`);
    });
    return false;
  }

  if (view.isGone)
    return (
      <View style={[styles.place, style]}>
        <BrokenPage retry={openAnew} />
      </View>
    );
  return (
    <NativeWebView<object>
      key={view.opened}
      ref={page}
      source={shown}
      style={style}
      originWhitelist={ALL}
      onShouldStartLoadWithRequest={isPage}
      setSupportMultipleWindows={false} // Android would open a bank's new window where nobody sees it
      incognito={isPrivate}
      cacheEnabled={!isPrivate}
      injectedJavaScript={script}
      onMessage={script ? ignore : undefined} // iOS runs a script only in pages that may send messages
      startInLoadingState={view.opened > 1} // the first time the screen has a loader of its own
      onLoadStart={onLoadStart}
      onLoad={() => void (isThere.current = true)}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.(nativeEvent)}
      onNavigationStateChange={onNavigate}
      onError={ignore} // else the page's address is logged, with all that it tells of a payment
      renderError={() => <BrokenPage retry={openAnew} />}
      onRenderProcessGone={() => comeBack(openAnew)}
      onContentProcessDidTerminate={() => comeBack('uri' in shown ? reload : openAnew)} // a text has no address to load again
    />
  );
}

/** Covers a page that could not be loaded. */
function BrokenPage({ retry }: { retry: () => void }) {
  const { theme } = useLook();
  return (
    <View style={[styles.broken, { backgroundColor: theme.backgroundColor }]}>
      <Trouble retry={retry} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1 },
  broken: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, justifyContent: 'center' },
});
