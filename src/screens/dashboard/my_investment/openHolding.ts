import { navigate } from '../../../core/navigation/Navigation';
import { dispatch } from '../../../core/store/current';
import { MyInvestmentBottomSheetRef } from '../../../core/utils/device';
import { getProductDetailsScreenNameByProductTypeId } from '../../../core/utils/tables';
import { session } from '../../../session/slice';
import type { InvestmentRow } from './levels';

/** The time that the sheet takes to get out of the way. */
const SHEET_CLOSES = 200;

/** Opens the page of a holding, for the member who owns it. */
export function openHolding(row: InvestmentRow) {
  const page = getProductDetailsScreenNameByProductTypeId(row.ProductTypeId!);
  MyInvestmentBottomSheetRef.current?.forceClose();
  setTimeout(() => {
    dispatch(session.setSelectedUserId(row.ClientId!));
    if (page) navigate(page, { DATA: row });
  }, SHEET_CLOSES);
}
