import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from '../../../core/store/hooks';
import { usePages } from '../../../core/store/usePages';
import { clientIdOnView, siteId as siteIdOf } from '../../../session/selectors';
import { home } from '../../../state/home/slice';
import { CONST } from '../../../theme/constants';

/** A client's orders of one product type, the newest first. They are asked anew each time that he comes to them: he may have paid one meanwhile. */
export function useOrders(productType: number, isOpen: boolean) {
  const siteId = useSelector(siteIdOf);
  const clientId = useSelector(clientIdOnView) ?? '';
  const { load, renew, ...pages } = usePages(
    CONST.LIMIT,
    (pageIndex, pageSize) =>
      home.getTradeOrdersRequest({
        pageIndex,
        pageSize,
        sortCol: CONST.TRANSACTION_DATE,
        sortDir: CONST.DESC,
        siteId,
        clientId,
        productType,
      }),
    { keepsRows: true, changing: ['TransactionStatus', 'FolioNo', 'Rational'] },
  );
  const show = useEffectEvent(() => (pages.rows ? renew() : load()));
  const isInView = useIsFocused();
  useEffect(() => {
    if (isOpen && isInView) show();
  }, [isOpen, isInView]);
  return pages;
}
