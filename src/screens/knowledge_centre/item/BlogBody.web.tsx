import { useRef } from 'react';
import { Matrics } from '../../../theme';
import { useLook } from '../../../theme/useLook';
import { LAY_OUT, type ArticleMessage } from './articleScript';
import type { BlogBodyProps } from './BlogBodyProps';
import { composeKCBlogPage } from './composeKCBlogPage';
import { useArticle } from './useArticle';

const FACES = [400, 700].map(
  weight =>
    `@font-face { font-family: 'Open Sans'; font-weight: ${weight}; src: url(/fonts/OpenSans-${weight}.woff2); font-display: swap; }`,
);

type LayOut = (page: Document, screenHeight: number, listen: (message: ArticleMessage) => void) => void;
const layOut = new Function(`return ${LAY_OUT}`)() as LayOut;

/** An item's text, as high as it is long: the screen scrolls it. */
export function BlogBody({ html, onLoad, onJump }: BlogBodyProps) {
  const { theme, dark } = useLook();
  const { height, listen } = useArticle(onJump);
  const frame = useRef<HTMLIFrameElement>(null);
  const page = composeKCBlogPage(html, theme, dark, FACES.join('\n'));

  function loaded() {
    layOut(frame.current!.contentDocument!, Matrics.screenHeight, listen);
    onLoad();
  }

  return (
    <iframe
      key={page} // a second page in the same frame would be a step for the browser's back button
      ref={frame}
      title="Text"
      srcDoc={page}
      // No scripts at all. The app itself lays the text out.
      sandbox="allow-same-origin allow-popups allow-popups-to-escape-sandbox"
      onLoad={loaded}
      style={{ flexShrink: 0, width: '100%', height, border: 0, colorScheme: dark ? 'dark' : 'light' }}
    />
  );
}
