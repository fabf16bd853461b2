import { createSlice } from '@reduxjs/toolkit';
import { ApiService } from '../../core/api/ApiService';
import { change, stored } from '../../core/store/callRows';
import { calls, type CallState } from '../../core/store/calls';
import { CONST } from '../../theme/constants';

export const DISCOVER_REDUCER = 'discover_reducer';

/** The text "1" is no success here. */
const succeeded = { ok: (answer: { Status?: unknown } | undefined) => answer?.Status === CONST.STATUS_CODE };

export const discoverCalls = calls(DISCOVER_REDUCER, {
  getMFRecommendation: stored('isMFRecommendation', 'mfRecommendationData', ApiService.getMFRecommendation, succeeded),
  getAllMFProduct: stored('isMFProduct', 'mfProductData', ApiService.getAllMFProduct, succeeded),

  // The filters
  getAllSubCategory: stored('isSubCategory', 'subCategoryData', ApiService.getAllSubCategory, succeeded),
  getAllAssetClassForMF: stored('isAssetClass', 'assetClassData', ApiService.getAllAssetClassForMFRecommendation),
  getAllProductOwner: stored('isProductOwner', 'productOwnerData', ApiService.getAllProductOwner),

  // The cart. What is in it is asked for when all that was added is there. Of an empty one some say that nothing was found, with another status.
  getMFRecommendedAddToCart: stored('isMFCart', 'mfRecommendedCartData', ApiService.getMFRecommendedAddToCart, {
    ok: answer => answer?.Status != null,
    inTurn: 'cart',
  }),
  mfRecommendedAddToCart: change(
    stored('isAddToCard', 'addCartData', ApiService.insertMFRecommendedAddToCart, { ...succeeded, inTurn: 'cart' }),
  ),
  deleteSchemeFromCart: change(stored('isDeleteScheme', 'deleteSchemeData', ApiService.deleteSchemeFromCart, succeeded)),

  getMFThemeFunds: stored('isMFThemeFunds', 'mfThemeFundsData', ApiService.getMFThemeFunds, { ...succeeded, keep: true }),
  getMFThemeFundByThemeId: stored('isMFThemeFundByThemeId', 'mfThemeFundByThemeId', ApiService.getMFThemeFundByThemeId, succeeded),
});

export type DiscoverState = CallState<typeof discoverCalls.table>;

export const INITIAL_STATE: DiscoverState = {};

export const discoverSlice = createSlice({
  name: DISCOVER_REDUCER,
  initialState: INITIAL_STATE,
  reducers: {},
  extraReducers: discoverCalls.cases,
});

/** Recommended schemes, themes and the cart. */
export const discover = discoverCalls.actions;
