import { byExchange } from '../../../core/utils/status';
import { invest } from '../../../state/invest/slice';

/** Each exchange takes mandates in its own way. `hasChannels`: the client chooses how his bank checks him. */
export const exchangeOf = byExchange({
  BSE: { name: 'BSE', dateFormat: 'DD/MM/YYYY', mandateType: 'N', hasChannels: false, register: invest.createMandateRequest },
  NSE: { name: 'NSE', dateFormat: 'DD-MMM-YYYY', mandateType: '4', hasChannels: true, register: invest.createNSEMandateRequest },
  MFU: { name: 'MFU', dateFormat: 'YYYY-MM-DD', mandateType: '4', hasChannels: true, register: invest.createMFUMandateRequest },
});
export type Exchange = NonNullable<ReturnType<typeof exchangeOf>>;
