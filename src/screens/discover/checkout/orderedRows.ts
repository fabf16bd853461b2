import type { Id } from '../../../core/api/endpoint';
import { remember, remembered } from '../../../core/utils/remembered';

const keyOf = (clientId: Id) => `ordered_from_cart_${clientId}`;

/** The rows of a client's cart that he has ordered, and that may be bought although they are still there. */
export const orderedRows = (clientId: Id) => remembered<Id>(keyOf(clientId));
export const noteOrdered = (clientId: Id, rows: readonly Id[]) => remember(keyOf(clientId), rows);
