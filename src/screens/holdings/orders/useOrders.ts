import { useEffect, useEffectEvent } from 'react';
import { useSelector } from '../../../core/store/hooks';
import { usePages } from '../../../core/store/usePages';
import { clientIdOnView, siteId as siteIdOf } from '../../../session/selectors';
import { home } from '../../../state/home/slice';
import { CONST } from '../../../theme/constants';

/** A client's orders of one product type, the newest first. They are asked anew each time that he opens them. */
export function useOrders(productType: number, isOpen: boolean) {
  const siteId = useSelector(siteIdOf);
  const clientId = useSelector(clientIdOnView) ?? '';
  const { load, ...pages } = usePages(
    CONST.LIMIT,
    pageIndex =>
      home.getTradeOrdersRequest({
        pageIndex,
        pageSize: CONST.LIMIT,
        sortCol: CONST.TRANSACTION_DATE,
        sortDir: CONST.DESC,
        siteId,
        clientId,
        productType,
      }),
    { keepsRows: true },
  );
  const open = useEffectEvent(load);
  useEffect(() => {
    if (isOpen) open();
  }, [isOpen]);
  return pages;
}
