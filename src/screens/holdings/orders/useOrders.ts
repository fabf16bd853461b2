import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from '../../../core/store/hooks';
import { usePages } from '../../../core/store/usePages';
import { clientIdOnView, siteId as siteIdOf } from '../../../session/selectors';
import { home } from '../../../state/home/slice';
import { CONST } from '../../../theme/constants';

/**
 * A client's orders of one product type, the newest first. Each time that he chooses them he waits for what is true now: he may have
 * been sent here to see whether an order was placed. When he comes back from one of them he finds his place, and what has changed.
 */
export function useOrders(productType: number, isOpen: boolean) {
  const siteId = useSelector(siteIdOf);
  const clientId = useSelector(clientIdOnView) ?? '';
  const lastSet = useSelector(({ Invest }) => Invest.orderSetData);
  const isInView = useIsFocused();
  const { load, renew, forget, ...pages } = usePages(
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

  const choose = useEffectEvent(load);
  useEffect(() => {
    if (isOpen) choose();
  }, [isOpen]);
  const comeBack = useEffectEvent(() => void (isOpen && renew()));
  useEffect(() => {
    if (isInView) comeBack();
  }, [isInView]);
  // From an order's page he can place another one: what was listed before is old.
  const listAnew = useEffectEvent(forget);
  useEffect(() => listAnew(), [lastSet]);
  return pages;
}
