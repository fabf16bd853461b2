/*
 * Describes the requests to the content service, which has a base address of its own, and the
 * records they exchange. Reads share one set of options and hand their arguments over as
 * parameters; comments, likes and views go through a helper that sends the site and the record
 * separately. The site id is part of nearly all the argument types, because content is asked for
 * per site.
 */
import { CONST } from '../../../theme/constants';
import type { AdsBannerRecord } from '../../utils/knowledgeCentre';
import { get, post, type Id } from '../endpoint';

/**
 * Comments nest through Replies, so code that walks or counts them has to recurse and accept a
 * missing or null list at any depth.
 */
export type KCComment = {
  ID: Id;
  Name: string | null;
  Content: string;
  /** ISO 8601. */
  CreatedAt: string;
  ParentID?: Id | null;
  Replies?: KCComment[] | null;
};
export type KCLike = { ClientId: Id; Name: string; CreatedAt?: string | null };

/** "blog", "article", "video" or "infographics". */
export type KCType = string;

/** One blog, article, video or infographic. */
export type KCContentItem = {
  content: {
    ID: Id;
    ContentID?: Id | null;
    ContentTypeID?: Id | null;
    Title: string;
    AuthorName?: string | null;
    /** "DD-MM-YYYY" in lists. */
    ModDate?: string | null;
    BannerImage?: string | null;
    ContentHtml?: string | null;
    Top5Sequence?: number | null;
  };
  content_type?: { ID: Id; Type: KCType } | null;
  plain_text_content?: string | null;
  tags?: { Name: string }[] | null;
  /** With the item itself; lists have `commentCount` alone. */
  comments?: { comments: KCComment[]; commentCount: number } | null;
  commentCount?: number | null;
  likes?: KCLike[] | null;
  views?: number | null;
  mainMedia?: { Filename?: string | null } | null;
};

/**
 * The index signature lets further fields through as unknown, so they must be narrowed before use,
 * while the named fields keep their own types.
 */
export type KCCategory = { Name: string; type: KCType; ContentTypeID: Id; list?: KCContentItem[] | null; [field: string]: unknown };

type Site = { site_id: Id };
/** Pages count from 0. */
type Page = Site & { content_type_id?: Id; page_num?: number; size?: number };
/**
 * Adds optional sorting and a category to the site and page fields, so a bare site_id is already a
 * valid query.
 */
export type KCListQuery = Page & { sort_type?: string; sort_by?: string; category?: string };
export type KCSearchQuery = Page & { search_query: string };

/**
 * Status admits a single literal, so a comment cannot be posted in another state through this
 * type. ParentID must be given even when it is null.
 */
export type KCCommentBody = { ContentID: Id; ParentID: Id | null; Content: string; Status: 'PUBLISHED'; ClientId: Id };
export type KCLikeBody = { ContentID: Id; ClientId: Id };
export type KCViewBody = { ContentID: Id; ClinetId: Id };
type Stored = { ID?: Id | null; Message?: string | null };

/**
 * A function, so the address is read when it is called and not fixed while this module loads.
 */
const base = () => CONST.BASE_URL.CMS_BASE_URL;
/**
 * With "as const" the flag keeps the literal type true instead of widening to boolean, and the
 * shared object becomes read-only to the compiler.
 */
const read = { base, params: true } as const;

/** What a reader leaves behind: the site goes into the address. */
const write = <B, R>(path: string) => {
  // The endpoint takes one argument, so the returned function packs its two into an object and
  // this line takes them apart again. For a site of { site_id: 5 } and a like of { ContentID: 9,
  // ClientId: 3 }, the first becomes the parameters and the second the body. The site id never
  // mixes with the record's own fields.
  const send = post<{ site: Site; record: B }, R>(path, { base, params: ({ site }) => site, body: ({ record }) => record });
  return (site: Site, record: B) => send({ site, record });
};

/** The content service: knowledge centre and banners. */
export const content = {
  getAllKCContents: get<Site, KCCategory[]>('cms-client/all-contents', read),
  getKCBlogsList: get<KCListQuery, KCContentItem[]>('cms-client/content', read),
  searchKCContentByCategory: get<KCSearchQuery, KCContentItem[]>('cms-client/content-search', read),
  getKCContent: get<Site & { ContentID: Id }, KCContentItem>(({ ContentID }) => `cms/content/${encodeURIComponent(ContentID)}`, read),
  getKCCategories: get<Record<string, Id>, unknown>('cms/categories', read),
  getTop5KCContent: get<Site, KCContentItem[]>('cms/get-top-5', read),
  getBanners: get<Site, AdsBannerRecord[]>('cms/get-banner-list', read),
  postKCComment: write<KCCommentBody, KCComment>('cms/comment'),
  likeKCContent: write<KCLikeBody, Stored>('cms/like'),
  createViewForKCContent: write<KCViewBody, Stored>('cms/view'),
};
