import { TEXT_HEIGHT } from './textHeight';

const STYLE = `<style>
body { font-size: ${TEXT_HEIGHT}px !important; line-height: 1.8; padding: 20px; font-family: Arial, sans-serif; }
mark, .highlight { background-color: yellow; }
</style>`;

/** The back end's text in letters that can be read on a phone. Its own styles come after, and may add to these. */
export const termsPage = (html: string) =>
  html.includes('<head>') ? html.replace('<head>', () => `<head>${STYLE}`) : `<head>${STYLE}</head>${html}`;
