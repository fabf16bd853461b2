import { appOrPage, openIfPossible } from '../platform/links';
import { shareLinkTo } from '../platform/shareLinkTo';
import { settings } from '../settings';
import { getKCPublicPostSharingUrl } from './knowledgeCentre';

export const SOCIAL_SHARE_TYPES = Object.freeze({
  FACEBOOK: 'facebook',
  TWITTER: 'twitter',
  WHATSAPP: 'whatsapp',
  INSTAGRAM: 'instagram',
  LINKEDIN: 'linkedin',
});
export type SocialNetwork = (typeof SOCIAL_SHARE_TYPES)[keyof typeof SOCIAL_SHARE_TYPES];

const { whatsapp, facebook, linkedin, twitter, instagram } = settings.services;

/** Where each network takes a link. Instagram takes none: only the app itself opens. */
const SHARE_PAGES = new Map<string, (link: string) => string>([
  ['whatsapp', link => `${whatsapp}?text=${link}`],
  ['facebook', link => `${facebook}sharer/sharer.php?u=${link}`],
  ['linkedin', link => `${linkedin}sharing/share-offsite/?url=${link}`],
  ['twitter', link => `${twitter}intent/tweet?url=${link}`],
  ['instagram', () => appOrPage('instagram://', instagram)],
]);

/** Opens a network's own share page with a link. */
export function socialShare(link: string, network: string | undefined) {
  const page = SHARE_PAGES.get(network?.toLowerCase() ?? '');
  if (page) void openIfPossible(page(encodeURIComponent(link)));
}

/** Shares the public page of a knowledge-centre item to the network that the client has tapped. */
export async function onSocialShareTap(
  { type }: { type?: string } = {},
  contentType: string = '',
  contentTypeId: string | number | null | undefined,
  contentId: string | number = '',
) {
  const link = getKCPublicPostSharingUrl(contentType, contentTypeId ?? '', contentId);
  if (!(await shareLinkTo(type, link))) socialShare(link, type);
}
