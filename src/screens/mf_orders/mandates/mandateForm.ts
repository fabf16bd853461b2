import dayjs from 'dayjs';
import type { Id } from '../../../core/api/endpoint';
import type { ClientTradeBank, MemberCredentials } from '../../../core/api/families/payments';
import type { Exchange } from './exchanges';

const YEARS = 30;

export type Mandate = {
  exchange: Exchange;
  account: { value: Id; label: string };
  bank: ClientTradeBank;
  amount: string;
  startDate: Date;
  /** How the bank checks the client, where the exchange asks. */
  channel?: Id;
};
type People = { clientId: Id; siteId: Id; addedBy: Id; login: MemberCredentials };

/** The registration of a mandate as the back end takes it, in its order. */
export function mandateForm(
  { exchange, account, bank, amount, startDate, channel }: Mandate,
  { clientId, siteId, addedBy, login }: People,
) {
  const fields: Record<string, Id | null | undefined> = {
    UserId: login.UserId,
    MemberCode: login.MemberId,
    Password: login.Password,
    untillcancelled: '1',
    enddate: dayjs().add(YEARS, 'year').format(exchange.dateFormat),
    startdate: dayjs(startDate).format(exchange.dateFormat),
    TradeCode: account.label,
    ClientTradeId: account.value,
    ClientId: clientId,
    MandateType: exchange.mandateType,
    amount,
    accountno: bank.AccNo,
    accounttype: bank.AccTypeCode,
    ifsccode: bank.IFSCCode,
    Siteid: siteId,
    AddUser: addedBy,
    Investor1: '',
    Investor2: '',
    Investor3: '',
    ...(exchange.hasChannels && { ChannelType: channel, BankDetailId: bank.ID }),
  };
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, String(value ?? ''));
  return form;
}
