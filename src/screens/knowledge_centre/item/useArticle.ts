import { useState } from 'react';
import { openIfPossible } from '../../../core/platform/links';
import { Matrics } from '../../../theme';
import type { ArticleMessage } from './articleScript';

/** What a link of an article may open. */
const OUTSIDE = /^(https?|mailto|tel):/i;

/** How high an article is, and what becomes of its links. */
export function useArticle(onJump: (distance: number) => void) {
  const [height, setHeight] = useState(Matrics.vs(700));

  function listen(message: ArticleMessage) {
    if ('height' in message) setHeight(message.height);
    else if ('jump' in message) onJump(message.jump);
    else if (OUTSIDE.test(message.open)) void openIfPossible(message.open);
  }
  return { height, listen };
}
