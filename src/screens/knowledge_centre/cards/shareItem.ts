import type { KCContentItem } from '../../../core/api/families/content';
import { onSocialShareTap, type SocialNetwork } from '../../../core/utils/socialShare';

/** Shares the page on which everybody can read an item. */
export const shareItem = ({ content, content_type }: KCContentItem, type: SocialNetwork) =>
  onSocialShareTap({ type }, content_type?.Type, content.ContentTypeID, content.ID);
