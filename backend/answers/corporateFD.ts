/*
 * Takes a fixed deposit application from the quoted rate to the result of its payment. A table
 * maps request paths to fixed values or to functions of the request, and those functions read and
 * change shared data arrays. InsertInwardDetails writes an order set, an order and a deposit that
 * point to one another by ID. The payment page links to Result.aspx, which finds the deposit by
 * its number and marks both it and its order. CheckStatus then reads the state left there, so it
 * reports 0 until that result has come in.
 */
import { rowsOf, type Answers, type Ask } from '../ask.ts';
import { createOrder } from '../data/orders.ts';
import { latestProfile } from '../data/riskProfiles.ts';
import { page } from '../pages.ts';

/** One-time codes are always this one, unless a setting says otherwise. */
const CODE = process.env.ONE_TIME_CODE ?? '123456';
const ISSUER = 'Shriram Finance';

/** Longer deposits earn more, and so do older people and women. Interest that is paid out earns a little less. */
function interestRate({ tenure, seniorCitizenFlg, womenFlg, interestPayout }: Record<string, string>) {
  // String() turns a missing flag into "undefined", which is not in the list, so an absent flag
  // counts as off. "Y" and "True" count as on.
  const isOn = (flag: string) => ['1', 'true', 'y'].includes(String(flag).toLowerCase());
  // A missing, zero or non-numeric tenure counts as 12, and anything above 60 earns no more than
  // 60. With tenure 24 and both flags on: 7.35 + 0.6 + 0.5 + 0.1 = 8.55.
  const rate = 7.35 + Math.min(60, Number(tenure) || 12) * 0.025 + (isOn(seniorCitizenFlg) ? 0.5 : 0) + (isOn(womenFlg) ? 0.1 : 0);
  // Only a payout text that contains "maturity" keeps the full rate; a missing one loses 0.2 as
  // well. The 8.55 from above then becomes 8.35.
  return Math.round((/maturity/i.test(interestPayout ?? '') ? rate : rate - 0.2) * 100) / 100;
}

/**
 * Query values arrive as text while the IDs are numbers, hence the conversion before the strict
 * comparison. A missing id becomes NaN, which equals no ID.
 */
const clientOf = ({ data }: Ask, id: unknown) => data.clients.find(({ ID }) => ID === Number(id));
/**
 * Application numbers are kept as text, so here the argument is turned into a string instead.
 */
const applicationOf = ({ data }: Ask, number: unknown) => data.deposits.find(({ TransactionNo }) => TransactionNo === String(number));

/**
 * The IDs follow the order of the keys. JavaScript moves keys such as "8" to the front of an
 * object, but "08" has a leading zero and stays where it is written, so "Others" remains last.
 */
const codes = (rows: Record<string, string>) => Object.entries(rows).map(([Code, Details], index) => ({ ID: index + 1, Code, Details }));
/**
 * The ID is the position in the list, counted from 1. An entry put in the middle renumbers those
 * behind it.
 */
const numbered = (rows: string[]) => rows.map((Name, index) => ({ ID: index + 1, Name }));

/**
 * Result.aspx takes state "1" as paid and every other value as not paid. The number is encoded so
 * that it stays a single query value.
 */
const ends = (origin: string, number: string, state: string) =>
  `${origin}/INVAPIPAY/Result.aspx?Qvalue=${encodeURIComponent(number)}&state=${state}`;

/** Corporate fixed deposits. */
export const corporateFD: Answers = {
  'Api/Dashboard/FixedDepositRateCard': ({ query }: Ask) => ({ Data: { InterestRate: interestRate(query) } }),

  'Api/Dashboard/ValidatePan': ({ data, query }: Ask) => {
    const client = data.clients.find(({ PANNO }) => PANNO === query.PanNo);
    // The issuer doesn't know Rohan yet: his application goes through the e-KYC.
    if (!client || client.ID === 102) return { Status: false, Message: 'The issuer does not know this PAN.', Success: null };
    // Each check has a number of its own.
    return { Status: true, Success: { StrErrorCode: '200', StrCustcode: `C${client.ID}`, strPanRapidTranid: `P${Date.now()}` } };
  },
  'Api/Client/GetClientBankDetails': (ask: Ask) => ({
    Status: true,
    Data: rowsOf(ask, ask.data.bankAccounts, ask.query.ClientId).map(({ ID, BankName, BranchName, IFSCCode, AccNo, type }) => ({
      BankId: ID,
      BankName,
      BranchName,
      IFSCCode,
      accno: AccNo,
      Acctype: type,
    })),
  }),
  'Api/Dashboard/ClientNomineeDetail': (ask: Ask) =>
    clientOf(ask, ask.query.ClientId)?.head === 101
      ? [
          {
            ClientId: 103,
            NomineeName: 'Anaya Kulkarni',
            Gender: 'F',
            NomineeRelationId: 5,
            DOB: '2011-01-22T00:00:00',
            NomineeFirstName: 'Anaya',
            NomineeMiddleName: '',
            NomineeLastName: 'Kulkarni',
          },
        ]
      : [],
  'Api/Dashboard/GetNatureofBusinessMasterDetails': {
    status: true,
    Success: [
      'Trading',
      'Manufacturing',
      'Services',
      'Agriculture',
      'Construction',
      'Transport',
      'Health',
      'Education',
      'Software',
      'Others',
    ].map((ValuesDetails, index) => ({ $id: String(index + 1), ValuesDetails })),
  },
  'POST Api/Client/AnnualIncome': numbered([
    'Below 1 lakh',
    '1 to 2 lakh',
    '2 to 3 lakh',
    '3 to 4 lakh',
    '4 to 5 lakh',
    '5 to 6 lakh',
    '6 to 8 lakh',
    '8 to 10 lakh',
    '10 to 25 lakh',
    'Above 25 lakh',
  ]),
  'POST Api/Client/GetClientOccMasterStatus': codes({
    SA: 'Salaried',
    SE: 'Self-employed',
    RE: 'Retired',
    HW: 'Homemaker',
    ST: 'Student',
    '08': 'Others',
  }),
  'POST Api/Client/GetClientSourceOfWealthMasterStatus': codes({
    '01': 'Salary',
    '02': 'Business income',
    '03': 'Savings',
    '04': 'Gift',
    '05': 'Rent',
    '08': 'Others',
  }),

  'Api/Dashboard/GetEKYCOpt': ({ query }: Ask) =>
    /^\d{12}$/.test(query.AadharCardNo)
      ? {
          Status: true,
          Message: 'The code is on its way.',
          Success: { TxnTime: new Date().toISOString(), RefNo: `E${query.AadharCardNo.slice(-4)}` },
        }
      : { Status: false, Message: 'This Aadhaar number does not exist.' },
  'Api/Dashboard/GetEKYCOTPVerify': ({ query }: Ask) =>
    query.OTPNO === CODE
      ? {
          Message: '',
          Success: {
            Status: 'Y',
            House: '14 Gulmohar Road',
            Locality: 'Aundh',
            Pincode: 411007,
            District: 'Pune',
            State: 'Maharashtra',
            Country: 'India',
          },
        }
      : { Message: 'The code is not right.', Success: { Status: 'N' } },

  'POST Api/Dashboard/InsertInwardDetails': (ask: Ask) => {
    const { body, data } = ask;
    // Both refusals come before the first write, so a refused application leaves no set, order or
    // deposit behind.
    const client = clientOf(ask, body.ClientId);
    // The app shows what stands between the dashes.
    if (!client) return { Status: false, Message: 'FD-The client is not known-101' };
    // The negated comparison also refuses a missing or non-numeric amount, because NaN >= 5000 is
    // false. Exactly 5000 passes.
    if (!(Number(body.DepositAmount) >= 5000)) return { Status: false, Message: 'FD-The least deposit is 5,000 rupees-102' };
    // The number comes from the count of deposits: with three there, the next is "880004". It
    // stays unique as long as deposits are only ever added.
    const TransactionNo = String(880_000 + data.deposits.length + 1);
    // The next ID is one above the highest, which needs at least one existing set, as Math.max of
    // nothing is -Infinity. Payment status 2 means pending.
    const set = {
      ID: Math.max(...data.orderSets.map(({ ID }) => ID)) + 1,
      ClientId: client.ID,
      ClientTradingID: 0,
      Description: '',
      GoalAssignID: null,
      PaymentModeId: 2,
      PaymentStatus: 2,
    };
    // An empty scheme counts as none, and the interest frequency takes its place.
    const scheme = body.SelectedScheme || body.SelectedInterestFrequency;
    // The undefined stands where other orders pass their trading account; a deposit has none. It
    // also brings its own product details, with a price of 1.
    const order = createOrder(Math.max(...data.orders.map(({ ID }) => ID)) + 1, set, undefined, {
      productId: 2210,
      transaction: 'Purchase',
      amount: Number(body.DepositAmount),
      clientRisk: latestProfile(data.riskProfiles, client.ID)?.RiskID,
      product: { name: `${ISSUER} - Fixed Deposit - ${scheme}`, type: 5, price: 1 },
    });
    data.orderSets.push(set);
    data.orders.unshift(order);
    // OrderId is the link that Result.aspx and GetOrder follow from the deposit to its order and
    // back. State 0 means that no payment result has come in.
    data.deposits.push({ TransactionNo, OrderId: order.ID, ClientId: client.ID, scheme, state: 0 });
    return { Status: true, Message: '', Success: TransactionNo, OrderId: { Success: order.ID } };
  },
  'Api/Dashboard/CheckStatus': (ask: Ask) => {
    const deposit = applicationOf(ask, ask.query.TransactionNO);
    // An unknown number, or a deposit that rowsOf does not let through, gets the same 0 as an
    // application still waiting.
    return { response: { Status: deposit && rowsOf(ask, [deposit], deposit.ClientId).length ? deposit.state : 0 } };
  },
  'Api/Orders/GetOrder/': (ask: Ask) => {
    const order = ask.data.orders.find(({ ID }) => ID === Number(ask.rest));
    if (!order || !rowsOf(ask, [order], order.ClientId).length) return null;
    // An order that belongs to no deposit gets an undefined scheme.
    return { ...order, scheme: ask.data.deposits.find(({ OrderId }) => OrderId === order.ID)?.scheme };
  },

  // The issuer's payment page. It tells the back end itself how the payment went.
  'GET INVAPIPAY/UserDetails1.aspx': ({ query, origin }: Ask) =>
    page('Pay your deposit', `Application ${query.Qvalue}: ₹${Number(query.Parameter21).toLocaleString('en-IN')}`, {
      Pay: ends(origin, query.Qvalue, '1'),
      Cancel: ends(origin, query.Qvalue, '2'),
    }),
  'GET INVAPIPAY/Result.aspx': (ask: Ask) => {
    const deposit = applicationOf(ask, ask.query.Qvalue);
    const paid = ask.query.state === '1';
    if (deposit) {
      // The two records count differently: a payment that did not happen is 2 on the deposit but 0
      // on the order.
      deposit.state = paid ? 1 : 2;
      const order = ask.data.orders.find(({ ID }) => ID === deposit.OrderId);
      // If the order is not found, the values go into a throwaway object and nothing else happens.
      Object.assign(order ?? {}, { PaymentStatus: paid ? 1 : 0, TransactionStatus: paid ? 'Settled' : 'Failed' });
    }
    return page(paid ? 'Thank you' : 'Nothing was paid', 'The app goes on by itself in a moment.');
  },
};
