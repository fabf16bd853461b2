import { i18Key, i18n } from '../../i18n';
import { Matrics } from '../../theme/metrics';
import { settings } from '../settings';

// Banners of the content service.
export const ADS_BANNER_TYPE = { FIXED: 'Fixed', POPUP: 'Popup' } as const;
export const ADS_BANNER_POSITION = { TOP: 'Top', MIDDLE: 'Middle', BOTTOM: 'Bottom' } as const;
export const ADS_BANNER_HEIGHT = { Large: Matrics.ms(220), Medium: Matrics.ms(180), Small: Matrics.ms(80) };
/** How tall the window of a pop-up banner is. */
export const ADS_MODAL_HEIGHT_POSITION = {
  Large: Matrics.screenHeight - Matrics.ms(300),
  Medium: Matrics.screenHeight - Matrics.ms(500),
  Small: Matrics.screenHeight - Matrics.ms(600),
};

type BannerPosition = (typeof ADS_BANNER_POSITION)[keyof typeof ADS_BANNER_POSITION];

/** One slide of a banner. */
export type AdsBannerItem = {
  /** The file of the picture or the video. */
  BannerName?: string | null;
  /** "VIDEO"; anything else is a picture. */
  BannerType?: string | null;
  /** The file of a video's still picture. */
  Thumbnail?: string | null;
  CtaCode?: string | null;
  /** What the code needs: JSON for a fund or a theme, an address for a link. */
  CtaSubValue?: string | null;
};
export type AdsBannerRecord = {
  isActive?: boolean | number | null;
  Type?: string | null;
  Position?: string | null;
  Size?: keyof typeof ADS_BANNER_HEIGHT | null;
  banner_content?: AdsBannerItem[] | null;
};
export type AdsBannerInfo = { fixed: Record<BannerPosition, AdsBannerRecord | null>; popup: AdsBannerRecord | null };

/** The first active banner of each place, and the first active pop-up. */
export function processBannerData(banners: readonly AdsBannerRecord[]): AdsBannerInfo {
  const active = banners.filter(banner => banner.isActive);
  const at = (position: BannerPosition) =>
    active.find(({ Type, Position }) => Type === ADS_BANNER_TYPE.FIXED && Position === position) ?? null;
  return {
    fixed: { Top: at('Top'), Middle: at('Middle'), Bottom: at('Bottom') },
    popup: active.find(({ Type }) => Type === ADS_BANNER_TYPE.POPUP) ?? null,
  };
}

/** Without its content an item is nothing that could be read. */
export const readable = <Item extends { content?: unknown }>(items: readonly Item[]) => items.filter(({ content }) => content);

/** What the page "Blog" is told to show of an item. Articles open as blogs. */
export function getRoutePramsForKCBlogByContentType<T extends object = object>(contentType?: string | null, extra: T = {} as T) {
  if (contentType === 'infographics') {
    return {
      ...extra,
      contentType,
      showSocialMediaShareOptions: true,
      hideBannerImage: true,
      showInfographic: true,
      hideBlogContent: true,
    };
  }
  if (contentType === 'video') {
    return {
      ...extra,
      contentType,
      headerTitle: i18n.t(i18Key.VIDEO),
      hideBlogContent: true,
      showVideo: true,
      hideBannerImage: true,
    };
  }
  return { ...extra, contentType: 'blog' };
}

/** The key of a content category, which is also its list's route. */
export const makeRouteNameByTypeOrID = (contentType: unknown, contentTypeId: unknown, name: unknown) =>
  [contentType, contentTypeId, name].map(String).join('//');

const LISTS = new Map([
  ['blog', 'KCBlogs'],
  ['article', 'KCArticles'],
  ['video', 'KCVideos'],
  ['infographics', 'KCInfographics'],
]);
const fieldOf = (before: string, after: string) => (contentType: string) => {
  const list = LISTS.get(contentType);
  return list && before + list + after;
};
export const getStateNameByCategory = fieldOf('', '');
export const getCanLoadMoreStateNameByCategory = fieldOf('can', 'LoadMore');
export const getFetchingMoreStateNameByCategory = fieldOf('is', 'FetchingMore');
export const getRefresingStateNameByCategory = fieldOf('is', 'Refreshing');

export const KC_PUBLIC_POST_SHARING_BASE_URL = `${settings.publicPosts}public-post/`;

/** The page on which everybody can read an item. */
export const getKCPublicPostSharingUrl = (contentType: unknown, contentTypeId: unknown, contentId: unknown) =>
  KC_PUBLIC_POST_SHARING_BASE_URL + [contentType, contentTypeId, contentId].join('/');
