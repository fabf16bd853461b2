import { settings } from '../../../core/settings';

/** Where the page holds the article, and the block in which it is laid out. */
export const SOURCE = 'article';
export const ROOT = 'content-root';
/** A picture in the place of an embedded video, with the way to it. */
export const VIDEO = 'embedded-video';

/** What the page tells the app, in its own lengths. */
export type ArticleMessage = { height: number } | { jump: number } | { open: string };

const { videos, videoPictures } = settings.services;

/**
 * Lays the article out: a function of the page, the height of the client's screen, and a listener for its messages. It is
 * a text because it runs inside the web view on phones; in the browser, where the page runs no scripts, the app runs it.
 */
export const LAY_OUT = `(page, screenHeight, tell) => {
  const article = new DOMParser().parseFromString(JSON.parse(page.getElementById('${SOURCE}').textContent), 'text/html');
  const each = (kind, change) => article.querySelectorAll(kind).forEach(change);

  each('meta, base, script', part => part.remove());
  each('br', line => line.attributes.length || line.replaceWith(' '));
  each('img', picture => (picture.loading = 'lazy'));
  each('[href]', link => (link.target = '_blank')); // for browsers that hide the presses in such a page from the app

  each('iframe', frame => {
    const address = (frame.getAttribute('src') || '').replace(/^\\/\\//, 'https://');
    const [, id] = /youtu[^/]*\\/embed\\/([\\w-]+)/.exec(address) || [];
    const link = article.createElement('a');
    link.className = '${VIDEO}';
    link.href = id ? '${videos}' + id : address;
    link.ariaLabel = frame.title || 'Video';
    if (id) link.style.backgroundImage = 'url(${videoPictures}' + id + '/hqdefault.jpg)';
    frame.replaceWith(link);
  });

  // The page is as high as its text: a text as high as the page would grow for ever.
  const fix = css => css.replace(/([\\d.]+)[sld]?v(?:h|max)\\b/g, (_, share) => (share * screenHeight) / 100 + 'px');
  each('[style]', part => part.setAttribute('style', fix(part.getAttribute('style'))));
  each('style', sheet => (sheet.textContent = fix(sheet.textContent)));

  const root = page.getElementById('${ROOT}');
  root.replaceChildren(...article.head.childNodes, ...article.body.childNodes);
  const top = part => part.getBoundingClientRect().top - root.getBoundingClientRect().top;

  root.addEventListener('click', press => {
    const link = press.target.closest('a[href], area[href]');
    if (!link) return;
    press.preventDefault();
    const address = link.getAttribute('href');
    if (!address.startsWith('#')) return tell({ open: link.href });
    const name = address.slice(1);
    const place = name ? page.getElementById(name) || page.getElementsByName(name)[0] : root;
    if (place) tell({ jump: top(place) });
  });

  const observer = new ResizeObserver(() => {
    if (page.defaultView) tell({ height: root.getBoundingClientRect().height });
    else observer.disconnect(); // another page has taken its place
  });
  observer.observe(root);
}`;
