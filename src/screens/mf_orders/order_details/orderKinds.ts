import type { OrderRecord, TradeOrderRow } from '../../../core/api/families/reportRecords';

/** The back end keeps orders that repeat in lists of their own. */
export const isSystematic = ({ Transaction }: Pick<TradeOrderRow, 'Transaction'>) => ['SIP', 'STP', 'SWP'].includes(Transaction);

export const typeOf = ({ Type, OrderType }: Pick<OrderRecord, 'Type' | 'OrderType'>) => Type || OrderType;
