import dayjs from 'dayjs';
import { afterEach, expect, test, vi } from 'vitest';
import type { MandateAnswer } from '../../../core/api/families/payments';
import { exchangeOf } from './exchanges';
import { mandateForm } from './mandateForm';
import { mandateOutcome } from './mandateOutcome';

afterEach(() => void vi.useRealTimers());

const remark = { Remark: 'Bank is closed' };
const DOUBT = { remark: expect.stringContaining('may have been registered') };
test.each<[string, unknown, unknown]>([
  ['BSE', { StatusCode: 2 }, {}],
  ['BSE', { StatusCode: 1, Msg: 'No', Data: remark }, { refusal: 'No' }],
  ['NSE', { StatusCode: 2 }, {}],
  ['NSE', { StatusCode: 3, Msg: 'No', Data: remark }, { remark: 'Bank is closed' }],
  ['NSE', { StatusCode: 3, Msg: 'No', Data: { ...remark, IsSuccess: true } }, { refusal: 'No' }],
  ['NSE', { StatusCode: 3, Msg: 'No' }, { refusal: 'No' }],
  ['MFU', { StatusCode: 1, respStatus: '0' }, {}],
  ['MFU', { StatusCode: 2, respStatus: 'Unknown IFSC' }, { refusal: 'Unknown IFSC' }],
  ['MFU', { StatusCode: 3 }, { refusal: expect.stringContaining('did not take') }],
  ['MFU', {}, DOUBT],
  ['BSE', null, DOUBT],
  ['NSE', 'Client is not active', { refusal: 'Client is not active' }],
])('%s answers %j: %j', (exchange, answer, outcome) => expect(mandateOutcome(exchange, answer as MandateAnswer)).toEqual(outcome));

test.each([
  [1, { startdate: '05/01/2057', enddate: '01/03/2056', MandateType: 'N' }],
  [2, { startdate: '05-Jan-2057', enddate: '01-Mar-2056', MandateType: '4', ChannelType: 'NET', BankDetailId: '11' }],
  [3, { startdate: '2057-01-05', enddate: '2056-03-01', MandateType: '4', ChannelType: 'NET', BankDetailId: '11' }],
])('exchange %s gets %j', (id, own) => {
  vi.useFakeTimers({ now: dayjs('2026-03-01T12:00').toDate() });
  const form = mandateForm(
    {
      exchange: exchangeOf(id)!,
      account: { value: 1011, label: 'HW0101B' },
      bank: { ID: 11, BankName: 'Coral Coast Bank', AccNo: '5010', AccTypeCode: 'SB', IFSCCode: 'CORL0000101' },
      amount: '100000',
      startDate: dayjs('2057-01-05').toDate(),
      channel: 'NET',
    },
    { clientId: 101, siteId: 388, addedBy: 100, login: { UserId: 'u', MemberId: 'm', Password: 'p' } },
  );
  expect(Object.fromEntries(form)).toEqual({
    UserId: 'u',
    MemberCode: 'm',
    Password: 'p',
    untillcancelled: '1',
    TradeCode: 'HW0101B',
    ClientTradeId: '1011',
    ClientId: '101',
    amount: '100000',
    accountno: '5010',
    accounttype: 'SB',
    ifsccode: 'CORL0000101',
    Siteid: '388',
    AddUser: '100',
    Investor1: '',
    Investor2: '',
    Investor3: '',
    ...own,
  });
});
