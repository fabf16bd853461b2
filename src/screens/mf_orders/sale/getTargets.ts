import type { Id } from '../../../core/api/endpoint';
import { invest } from '../../../state/invest/slice';
import { CONST } from '../../../theme/constants';
import type { SchemeOption } from '../schemeOptions';

type Targets = {
  /** The fund house. */
  amc: Id;
  plan: Id | null;
  option: SchemeOption;
  exchangeId?: Id;
};

/** Asks for the schemes of a fund house that units can be switched to. */
export const getTargets = ({ option, ...choice }: Targets) =>
  invest.getSwitchProductListRequest({
    ...choice,
    producttype: CONST.PRODUCT_TYPES.MUTUAL_FUND,
    transactiontype: 'SWITCH',
    OffSet: 0,
    NextRows: CONST.LIMIT,
    Search: '',
    SchemeAs: option.value,
    Dividend_Reinvest: option.code,
  });
