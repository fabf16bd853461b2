/*
 * Loads a client's transactions page by page, newest first unless told otherwise. The chosen
 * period sets both the dates and the page size, and a change of its bounds throws the pages away
 * and starts over. Without a period the range runs from 01/01/2000 to today.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from '../../core/store/hooks';
import { usePages } from '../../core/store/usePages';
import { dayText } from '../../core/utils/days';
import { clientIdOnView, siteId as siteIdOf } from '../../session/selectors';
import type { Period } from '../../state/home/periods';
import { home } from '../../state/home/slice';
import { CONST } from '../../theme/constants';

/** A client's transactions in one product type: all of them, or those of a period. */
export function useTransactions(productType: number, sortDirection: string = CONST.DESC) {
  const clientId = useSelector(clientIdOnView) ?? '';
  const siteId = useSelector(siteIdOf);
  const [period, setPeriod] = useState<Period>();
  const pageSize = period || productType === CONST.PRODUCT_TYPES.MUTUAL_FUND ? CONST.LIMIT : CONST.DEFAULT_LIMIT;

  const { load, forget, ...pages } = usePages(pageSize, (pageIndex, size) =>
    home.getStockAndMFTransactionListRequest({
      fromDate: period?.from ?? '01/01/2000',
      toDate: period?.to ?? dayText(),
      siteId,
      clientId,
      sortDirection,
      sortColumn: CONST.TRANSACTION_DATE,
      transactionStatus: 2,
      categoryType: '',
      assetType: '',
      amc: '',
      productType,
      pageIndex,
      pageSize: size,
    }),
  );
  const reload = useEffectEvent(() => {
    forget();
    load();
  });
  // The bounds are compared as texts, so a new record with the same dates loads nothing.
  useEffect(() => reload(), [period?.from, period?.to]);

  return {
    ...pages,
    period,
    /** The same period is asked again only when it could not be had. */
    setPeriod(next?: Period) {
      setPeriod(next);
      // Equal bounds don't set off the effect above, so a failed load must be repeated here. With
      // other bounds the effect does it, and loading here too would ask twice.
      if (pages.trouble && next?.from === period?.from && next?.to === period?.to) load();
    },
  };
}
