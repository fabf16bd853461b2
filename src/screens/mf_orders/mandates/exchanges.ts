import type { Id } from '../../../core/api/endpoint';
import { EXCHANGE_IDS } from '../../../core/utils/status';
import { invest } from '../../../state/invest/slice';

const { BSE, NSE, MFU } = EXCHANGE_IDS;

/** Each exchange takes mandates in its own way. `hasChannels`: the client chooses how his bank checks him. */
const EXCHANGES = new Map([
  [BSE as number, { name: 'BSE', dateFormat: 'DD/MM/YYYY', mandateType: 'N', hasChannels: false, register: invest.createMandateRequest }],
  [NSE, { name: 'NSE', dateFormat: 'DD-MMM-YYYY', mandateType: '4', hasChannels: true, register: invest.createNSEMandateRequest }],
  [MFU, { name: 'MFU', dateFormat: 'YYYY-MM-DD', mandateType: '4', hasChannels: true, register: invest.createMFUMandateRequest }],
]);
export type Exchange = NonNullable<ReturnType<typeof exchangeOf>>;

export const exchangeOf = (exchangeId: Id | null | undefined) => EXCHANGES.get(Number(exchangeId));
