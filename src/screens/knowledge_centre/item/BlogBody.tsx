import { useState } from 'react';
import WebView from 'react-native-webview';
import { openIfPossible } from '../../../core/platform/links';
import { settings } from '../../../core/settings';
import { COLORS, Matrics } from '../../../theme';
import { useLook } from '../../../theme/useLook';
import type { BlogBodyProps } from './BlogBodyProps';
import { composeKCBlogPage, ROOT } from './composeKCBlogPage';

/** Tells the height of the text, now and whenever a picture or the type face changes it. The face holds nothing up. */
const KC_BLOG_HEIGHT_SCRIPT = `
new ResizeObserver(([{ target }]) => ReactNativeWebView.postMessage(String(target.getBoundingClientRect().height)))
  .observe(document.getElementById('${ROOT}'));
document.head.insertAdjacentHTML('beforeend', '<link rel="stylesheet" href="${settings.services.fonts}">');
true;`;

/** The page stays where it is; its links open outside. */
function isOwnPage({ url }: { url: string }) {
  if (/^https?:/i.test(url)) void openIfPossible(url);
  return url === 'about:blank';
}

/** An item's text, as high as it is long: the screen scrolls it. */
export function BlogBody({ html, onLoad }: BlogBodyProps) {
  const { theme, dark } = useLook();
  const [height, setHeight] = useState(Matrics.vs(700));

  return (
    <WebView
      source={{ html: composeKCBlogPage(html, theme, dark) }}
      originWhitelist={['*']}
      injectedJavaScript={KC_BLOG_HEIGHT_SCRIPT}
      onMessage={({ nativeEvent }) => setHeight(now => (Number.isNaN(Number(nativeEvent.data)) ? now : Number(nativeEvent.data)))}
      onShouldStartLoadWithRequest={isOwnPage}
      onLoadEnd={onLoad}
      setSupportMultipleWindows={false}
      scrollEnabled={false}
      textInteractionEnabled={false}
      showsVerticalScrollIndicator={false}
      style={{ height, backgroundColor: COLORS.TRANSPARENT }}
    />
  );
}
