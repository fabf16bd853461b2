import type { Id } from '../../core/api/endpoint';
import type { ProductAmountLimits } from '../../core/api/families/products';
import { rowsOf } from '../../core/store/fields';
import { invest } from '../../state/invest/slice';
import { useLookUp } from './useLookUp';

/** What an exchange says of a scheme: its least amounts and its risk. Nothing until the exchange is known. */
export function useLimits(productId: Id | undefined, exchange: Id | undefined): ProductAmountLimits | undefined {
  const { answer } = useLookUp(productId && exchange ? invest.getMinProductAmtRequest({ productId, exchange }) : undefined);
  return rowsOf(answer).at(0);
}
