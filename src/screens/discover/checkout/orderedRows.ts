import type { Id } from '../../../core/api/endpoint';
import { Storage } from '../../../core/utils/Storage';

const keyOf = (clientId: Id) => `ordered_from_cart_${clientId}`;

/** The rows of a client's cart that he has ordered, and that may be bought although they are still there. It outlives his session. */
export const orderedRows = (clientId: Id): Promise<Id[]> => Storage.getItem<Id[]>(keyOf(clientId)).then(rows => rows ?? [], () => []);
/** A device that can't keep them keeps nobody from ordering. */
export const noteOrdered = (clientId: Id, rows: readonly Id[]) => Storage.setItem(keyOf(clientId), rows).catch(() => {});
