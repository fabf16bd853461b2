import dayjs from 'dayjs';
import type { SortFilterParams } from '../../core/api/families/portfolioRecords';
import { currentState } from '../../core/store/current';
import { dayText } from '../../core/utils/days';
import { clientIdOnView, siteId } from '../../session/selectors';

/** Asks for what the client on view holds of a product type, in groups. */
export const groupQuery = (productType: number, FilterBy: string): SortFilterParams => ({
  clientId: clientIdOnView(currentState()) ?? '',
  balType: 1,
  productType,
  ProductIds: '',
  FolioNos: '',
  folioId: '',
  amcId: '',
  parentCategoryId: '',
  categoryId: '',
  businessType: '',
  dividendReinvetment: true,
  FilterBy,
  siteId: siteId(currentState()),
  active: 1,
  transDate: dayText(),
  navDate: dayText(dayjs().subtract(1, 'day')),
  stampDuty: true,
});
