import { useRef, useState } from 'react';
import WebView from 'react-native-webview';
import { settings } from '../../../core/settings';
import { COLORS, Matrics } from '../../../theme';
import { useLook } from '../../../theme/useLook';
import { LAY_OUT } from './articleScript';
import type { BlogBodyProps } from './BlogBodyProps';
import { composeKCBlogPage } from './composeKCBlogPage';
import { useArticle } from './useArticle';

/** The type face comes when it can, and holds nothing up. */
const SCRIPT = `
(${LAY_OUT})(document, ${Matrics.screenHeight}, message => ReactNativeWebView.postMessage(JSON.stringify(message)));
document.head.insertAdjacentHTML('beforeend', '<link rel="stylesheet" href="${settings.services.fonts}">');
true;`;

/** The page stays where it is: its links are opened by the app. */
const isOwnPage = ({ url }: { url: string }) => url === 'about:blank';

/** An item's text, as high as it is long: the screen scrolls it. */
export function BlogBody({ html, onLoad, onJump }: BlogBodyProps) {
  const { theme, dark } = useLook();
  const { height, listen } = useArticle(onJump);
  const [opened, setOpened] = useState(1);
  const isThere = useRef(false);

  /** For when the system has ended the page while the client was in another app. */
  function openAnew() {
    if (!isThere.current) return onLoad(); // it would end again and again, and what stands around it can be read
    isThere.current = false;
    return setOpened(opened + 1);
  }

  return (
    <WebView
      key={opened}
      source={{ html: composeKCBlogPage(html, theme, dark) }}
      originWhitelist={['*']}
      injectedJavaScript={SCRIPT}
      onMessage={({ nativeEvent }) => listen(JSON.parse(nativeEvent.data))}
      onShouldStartLoadWithRequest={isOwnPage}
      onLoad={() => {
        isThere.current = true;
      }}
      onLoadEnd={onLoad}
      onRenderProcessGone={openAnew}
      onContentProcessDidTerminate={openAnew}
      setSupportMultipleWindows={false}
      scrollEnabled={false}
      textInteractionEnabled={false}
      showsVerticalScrollIndicator={false}
      style={{ height, backgroundColor: COLORS.TRANSPARENT }}
    />
  );
}
