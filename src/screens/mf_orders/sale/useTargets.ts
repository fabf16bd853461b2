import { useState } from 'react';
import type { Id } from '../../../core/api/endpoint';
import { invest } from '../../../state/invest/slice';
import { CONST } from '../../../theme/constants';
import { SCHEME_OPTIONS, type SchemeOption } from '../../mutual_funds/invest/schemeOptions';
import { useLookUp } from '../useLookUp';

/** The schemes of a fund house that a holding can be switched to. A scheme of another option is never chosen. */
export function useTargets(amc: Id | undefined, exchangeId: Id | undefined) {
  const [option, chooseOption] = useState<SchemeOption>(SCHEME_OPTIONS[0]);
  const [chosen, chooseTarget] = useState<Id>();
  const { answer, loading } = useLookUp(
    exchangeId
      ? invest.getSwitchProductListRequest({
          producttype: CONST.PRODUCT_TYPES.MUTUAL_FUND,
          transactiontype: 'SWITCH',
          amc: amc ?? '',
          plan: 'regular',
          OffSet: 0,
          NextRows: CONST.LIMIT,
          Search: '',
          SchemeAs: option.value,
          Dividend_Reinvest: option.code,
          exchangeId,
        })
      : undefined,
  );
  const targets = answer?.ProductList ?? [];

  return { option, chooseOption, targets, targetId: targets.find(({ ID }) => ID === chosen)?.ID, chooseTarget, loading };
}
