/*
 * Describes as a table how the home tab's data is fetched, which answers count as good, and what
 * of them ends up in the state. A `stored` row names a status flag and a data field, either of
 * which may be null, while a `callback` row names neither and serves the caller that asked. `ok`
 * judges the answer, `result` takes the useful part out of it, and `store` orders or trims a list.
 * Assets, products and securities come from one and the same call and differ in the fields that
 * they keep.
 */
import { ApiService } from '../../../core/api/ApiService';
import type { ClientProfile } from '../../../core/api/families/profileRecords';
import { callback, data, params, stored, type Callbacks } from '../../../core/store/callRows';
import { flag, rows } from '../../../core/store/success';
import { byNumber } from '../../../core/utils/byNumber';
import { processBannerData } from '../../../core/utils/knowledgeCentre';
import { numbered, withValue } from '../lists';
import { withSmallPicture } from '../withSmallPicture';

/**
 * A null answer, a missing detail and `{}` all count zero keys and so fail. Keys are counted, not
 * values: `{ PanNo: null }` would pass.
 */
const hasProfile = (answer: ClientProfile) => Object.keys(answer?.ClientProfileDetail ?? {}).length > 0;

/** `onSuccess` learns whether there is a pop-up. */
type BannerPayload = { params: Parameters<typeof ApiService.getBanners>[0] } & Callbacks<boolean>;

/** What the home tab shows, and the pages that read it too. */
export const dashboard = {
  /** Only the latest answers: the members may have changed since the one before was asked. */
  getClientPortfolio: stored('isClientData', 'clientPortfolio', ApiService.getClientPortFolio, {
    keep: true,
    ok: flag('statusCode'),
    result: answer => answer.data,
    latest: true,
    money: true, // the others are compared with it
  }),
  getProductsRequest: callback(params(ApiService.getProducts), { latest: true }),
  getClientPorfolioBussinessTypeRequest: callback(params(ApiService.getClientPortFolio), {
    onFailure: 'tellMaintenance',
    money: true,
  }),

  getClientProfileInfo: stored('isGetClientProfileData', 'clientProfileInfo', ApiService.getClientProfileInfo, {
    keep: true,
    ok: hasProfile,
    // The new detail must come after the spread, or the old one would overwrite it.
    result: async answer => ({ ...answer, ClientProfileDetail: await withSmallPicture(answer.ClientProfileDetail) }),
    latest: true, // codes go to its mobile number: it is the signed-in client's, and nobody else's
  }),
  getAccountInfoRequest: callback(params(ApiService.getClientProfileInfo), { onFailure: 'tellThenAlert', ok: hasProfile }),

  getSiteProperties: stored(null, 'SiteProperties', ApiService.getSiteProperties, {
    onFailure: 'alertThenTellToastOffline',
    ok: flag('Success'),
    result: answer => answer.SiteProperties,
    // Undefined puts no message in the field, so the properties loaded before survive a failure.
    failure: () => undefined,
  }),
  getBRBPdata: stored(null, null, ApiService.getBRBPdata, {
    onFailure: 'neverTell',
    ok: flag('IsSuccess'),
    ends: ['Success', 'Fail'],
    latest: true,
  }),
  getMaxProductRateDate: stored(null, 'maxProductRateDate', ApiService.getMaxProductRateDate, {
    onFailure: 'neverTell',
    ok: flag('Success'),
    // Reads the first row alone; an empty or missing list gives undefined instead of throwing.
    result: answer => answer.ProductRateMaxDate?.[0]?.maxDate,
  }),
  generateBRBPReport: callback(params(ApiService.generateBRBPReport), { onFailure: 'tellThenAlertToastOffline' }),

  getTop5KCContent: stored(null, 'top5KCContent', ApiService.getTop5KCContent, {
    ok: rows,
    // `byNumber` puts the largest key first, hence the minus: 9 and 10 become -9 and -10, so 9
    // leads. An item without a sequence gets -Infinity and goes last.
    store: items => byNumber(items, item => -(item.content?.Top5Sequence ?? Infinity)),
  }),
  getBanner: stored(null, 'adsBannerInfo', ({ params: query }: BannerPayload) => ApiService.getBanners(query), {
    onFailure: 'tellThenAlertSilentOffline',
    ok: Boolean,
    result: processBannerData,
    tell: banners => banners.popup !== null,
  }),

  getAppVersionRequest: callback(params(ApiService.getAppVersion), { onFailure: 'tellThenAlertToastOffline' }),
  sendFCMTokenRequest: callback(data(ApiService.sendFCMToken), { onFailure: 'tellThenAlertToastOffline' }),

  getSectorWiseDetail: stored('isSectorDetail', 'sectorWiseData', ApiService.getSectorDetail, {
    keep: true,
    store: sectors => byNumber(sectors, ({ Weight }) => Weight),
  }),
  getClientAssetes: stored('isClientAssets', 'clientAssestData', ApiService.getClientDashboardTypeWise, {
    keep: true,
    store: numbered('Allocation', 'CurrentValue', 'Category', 'InvestedCapital'),
  }),
  getClientProducts: stored('isClientProducts', 'investmentProductList', ApiService.getClientDashboardTypeWise, {
    keep: true,
    store: numbered('Allocation', 'CurrentValue', 'ProductType', 'InvestedCapital', 'ProductTypeId'),
    // A failed request leaves its HTTP status, or undefined if no response came with the error;
    // without an error object the message is used.
    failure: (message, _payload, { error }) => (error ? error.response?.status : message),
  }),
  getClientSecurities: stored('isClientSecurities', 'clientSecuritiesData', ApiService.getClientDashboardTypeWise, {
    keep: true,
    // Filtering comes after numbering, so the ids may have gaps. Shares of 50, 30 and 20 get 1, 2
    // and 3; if the second has no value, 1 and 3 remain.
    store: list => numbered('Allocation', 'CurrentValue', 'ScriptName', 'InvestedCapital')(list).filter(withValue),
  }),
};
