import { useEffect, useRef, useState } from 'react';
import { Matrics } from '../../../theme';
import { useLook } from '../../../theme/useLook';
import type { BlogBodyProps } from './BlogBodyProps';
import { composeKCBlogPage, ROOT } from './composeKCBlogPage';

const FACES = [400, 700].map(
  weight => `@font-face { font-family: 'Open Sans'; font-weight: ${weight}; src: url(/fonts/OpenSans-${weight}.woff2); font-display: swap; }`,
);

/** An item's text, as high as it is long: the screen scrolls it. */
export function BlogBody({ html, onLoad }: BlogBodyProps) {
  const { theme, dark } = useLook();
  const [height, setHeight] = useState(Matrics.vs(700));
  const frame = useRef<HTMLIFrameElement>(null);
  const observer = useRef<ResizeObserver>(undefined);
  useEffect(() => () => observer.current?.disconnect(), []);

  function loaded() {
    const page = frame.current!.contentDocument!;
    const text = page.getElementById(ROOT)!;
    for (const link of page.links) {
      link.target = '_blank';
      if (!/^https?:$/.test(link.protocol)) link.removeAttribute('href');
    }
    const measure = () => setHeight(text.getBoundingClientRect().height);
    measure();
    observer.current?.disconnect();
    observer.current = new ResizeObserver(measure);
    observer.current.observe(text);
    onLoad();
  }

  return (
    <iframe
      ref={frame}
      title="Text"
      srcDoc={composeKCBlogPage(html, theme, dark, FACES.join('\n'))}
      // No scripts at all. The app itself looks at the page, to give it its height.
      sandbox="allow-same-origin allow-popups allow-popups-to-escape-sandbox"
      onLoad={loaded}
      style={{ flexShrink: 0, width: '100%', height, border: 0, colorScheme: dark ? 'dark' : 'light' }}
    />
  );
}
