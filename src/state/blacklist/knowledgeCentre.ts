import type { PayloadAction } from '@reduxjs/toolkit';
import { ApiService } from '../../core/api/ApiService';
import type { Id } from '../../core/api/endpoint';
import type { KCCategory, KCContentItem, KCLike, KCListQuery, KCSearchQuery } from '../../core/api/families/content';
import { callback, change, params, stored } from '../../core/store/callRows';
import { assign, rowsOf } from '../../core/store/fields';
import { rows } from '../../core/store/success';
import { makeRouteNameByTypeOrID, readable } from '../../core/utils/knowledgeCentre';

/** How many items a page of a category's list holds. */
export const DEFAULT_CONTENT_LIST_LENGTH = 5;

/** A category with what its tab needs: all three names are its route, and the stem of its list's keys. */
export type KCTabCategory = KCCategory & { id: string; name: string; path: string; label: string; contentType: string };

/**
 * Each category keeps its list in fields of its own. The list's screen makes their names from the category's path,
 * and every request brings them along; what has no name is not written.
 */
export type KCListStateKeys = {
  dataStateName?: string;
  isRefresingStateName?: string;
  isFetchingMoreStateName?: string;
  canLoadMoreStateName?: string;
  /** With a new search only. */
  isSearchingStateName?: string;
};
export type KCListPayload<Q = KCListQuery> = KCListStateKeys & {
  params: Q;
  isRefreshing?: boolean;
  isFetchingMore?: boolean;
  isSearching?: boolean;
  canFetchMore?: boolean;
};

type Page = KCListPayload<KCListQuery | KCSearchQuery> & { response: KCContentItem[] };
type State = Record<string, any>;
type CommonState = typeof COMMON_STATE;

const list = (name: string) => ({
  [`KC${name}`]: [],
  [`isKC${name}Refreshing`]: false,
  [`isKC${name}FetchingMore`]: false,
  [`canKC${name}LoadMore`]: true,
});

/** What the client has left at an item. Lists that were loaded before don't know of it. */
export type KCNote = { like?: KCLike; commentCount?: number };

/** What belongs to no single list. */
const COMMON_STATE = {
  /** By the item's id. */
  KCNotes: {} as Record<Id, KCNote | undefined>,
  /** What each list was asked last: only that is answered. */
  KCQuestions: {} as Record<string, string | undefined>,
  /** What each list answers, on all its pages. */
  KCTopics: {} as Record<string, string | undefined>,
  KCCategories: [] as KCTabCategory[],
  KCAllContent: [] as KCCategory[],
  isKCAllContentLoading: false,
  isKCALLConentRefreshing: false,
};

export const KNOWLEDGE_CENTRE_STATE = {
  ...COMMON_STATE,
  ...list('Blogs'),
  ...list('Articles'),
  ...list('Videos'),
  ...list('Infographics'),
};

const answersToRequest = {
  result: <P>(response: KCContentItem[], payload: P) => ({ ...payload, response }),
  failure: (errorMessage: string | undefined, payload: object) => ({ ...payload, errorMessage }),
  // The list must stop waiting, also under maintenance.
  onFailure: 'alertThenTell',
} as const;

const written =
  <Q, B, R>(call: (site: Q, record: B) => Promise<R>) =>
  (payload: { params: Q; data: B }) =>
    call(payload.params, payload.data);
const hasId = { ok: (answer: { ID?: unknown } | undefined) => answer?.ID };

type AllContentsPayload = { params: { site_id: number }; isRefreshing?: boolean };

export const knowledgeCentreCalls = {
  getAllKCContents: stored(null, null, (payload: AllContentsPayload) => ApiService.getAllKCContents(payload.params), {
    ok: rows,
    onFailure: 'alertThenTell',
  }),
  /** An empty page counts as a failure, which ends the paging. */
  getKCBlogsList: stored(null, null, (payload: KCListPayload) => ApiService.getKCBlogsList(payload.params), {
    ...answersToRequest,
    ok: rows,
  }),
  searchKCContentByCategory: stored(
    null,
    null,
    (payload: KCListPayload<KCSearchQuery>) => ApiService.searchKCContentByCategory(payload.params),
    { ...answersToRequest, ok: Array.isArray, latest: true, ends: ['Success', 'Fail'] },
  ),

  getKCContent: callback(params(ApiService.getKCContent), { ok: item => item?.content }),
  postKCComment: change(
    callback(written(ApiService.postKCComment), {
      // The content service refuses with a message alone, and the status of a success.
      ok: (answer?: { ID?: unknown; Message?: string | null }) => answer && (answer.ID || !answer.Message),
    }),
  ),
  likeKCContent: change(callback(written(ApiService.likeKCContent), hasId)),
  createViewForKCContent: change(callback(written(ApiService.createViewForKCContent), hasId)),
};

const write = (state: State, ...values: [name: string | undefined | false, value: unknown][]) =>
  values.forEach(([name, value]) => {
    if (name) state[name] = value;
  });

const questionOf = ({ params }: KCListPayload<unknown>) => JSON.stringify(params);
const topicOf = ({ params }: KCListPayload<object>) => JSON.stringify({ ...params, page_num: undefined });
const isOutdated = ({ KCQuestions }: State, payload: KCListPayload<unknown>) =>
  KCQuestions[payload.dataStateName ?? ''] !== questionOf(payload);

// A list and its search write the same fields.
function asked(state: State, { payload }: PayloadAction<KCListPayload<unknown>>) {
  state.KCQuestions[payload.dataStateName ?? ''] = questionOf(payload);
  write(
    state,
    [payload.isRefresingStateName, Boolean(payload.isRefreshing)],
    [payload.isFetchingMoreStateName, Boolean(payload.isFetchingMore)],
    [payload.isSearchingStateName, Boolean(payload.isSearching)],
    [payload.canFetchMore && payload.canLoadMoreStateName, true],
  );
}

const ended = (state: State, payload: KCListStateKeys, canLoadMore: boolean) =>
  write(
    state,
    [payload.isRefresingStateName, false],
    [payload.isFetchingMoreStateName, false],
    [payload.isSearchingStateName, false],
    [payload.canLoadMoreStateName, canLoadMore],
  );

function answered(state: State, { payload }: PayloadAction<Page>) {
  if (isOutdated(state, payload)) return;
  const { dataStateName = '', isFetchingMore, response } = payload;
  const items = [...((isFetchingMore && state[dataStateName]) || []), ...rowsOf(response)];
  state.KCTopics[dataStateName] = topicOf(payload);
  write(state, [dataStateName, items]);
  ended(state, payload, items.length % DEFAULT_CONTENT_LIST_LENGTH === 0);
}

function failed(state: State, { payload }: PayloadAction<KCListPayload<object>>) {
  if (isOutdated(state, payload)) return;
  // What another search or another order has found is no answer to this one.
  if (state.KCTopics[payload.dataStateName ?? ''] !== topicOf(payload)) write(state, [payload.dataStateName, []]);
  ended(state, payload, false);
}

const withRoute = (category: KCCategory): KCTabCategory => {
  const path = makeRouteNameByTypeOrID(category.type, category.ContentTypeID, category.Name);
  return {
    ...category,
    list: readable(rowsOf(category.list)),
    id: path,
    name: path,
    path,
    label: category.Name,
    contentType: category.type,
  };
};

export const knowledgeCentreCases = {
  getAllKCContentsRequest(state: CommonState, { payload }: PayloadAction<AllContentsPayload>) {
    state.isKCAllContentLoading = !payload.isRefreshing;
    state.isKCALLConentRefreshing = Boolean(payload.isRefreshing);
  },
  getAllKCContentsSuccess(state: CommonState, { payload }: PayloadAction<KCCategory[]>) {
    assign(state, {
      KCAllContent: payload,
      // Two of one name would be two pages of one name, which the navigator refuses.
      KCCategories: [...new Map(payload.map(withRoute).map(category => [category.path, category])).values()],
      isKCAllContentLoading: false,
      isKCALLConentRefreshing: false,
    });
  },
  getAllKCContentsFailed: (state: CommonState) => assign(state, { isKCAllContentLoading: false, isKCALLConentRefreshing: false }),

  getKCBlogsListRequest: asked,
  getKCBlogsListSuccess: answered,
  getKCBlogsListFailed: failed,
  searchKCContentByCategoryRequest: asked,
  searchKCContentByCategorySuccess: answered,
  searchKCContentByCategoryFail: failed,

  noteKCContent(state: State, { payload: { ID, ...note } }: PayloadAction<KCNote & { ID: Id }>) {
    state.KCNotes[ID] = { ...state.KCNotes[ID], ...note };
  },

  /** Writes one field of a list: its search box, its sort sheet. */
  setKCSortBottomSheet: (state: State, { payload }: PayloadAction<{ sateName: string; value: unknown }>) =>
    write(state, [payload.sateName, payload.value]),
};
