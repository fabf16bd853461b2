import type { Id } from '../../core/api/endpoint';
import { rowsOf } from '../../core/store/fields';
import { useLookUp } from '../../core/store/useLookUp';
import { invest } from '../../state/invest/slice';

/** What an exchange says of a scheme: its least amounts and its risk. Without them an order can go out all the same. */
export function useLimits(productId: Id | null | undefined, exchange: Id | undefined) {
  const { answer, loading } = useLookUp(productId && exchange ? invest.getMinProductAmtRequest({ productId, exchange }) : undefined);
  return { limits: rowsOf(answer).at(0), loading };
}
