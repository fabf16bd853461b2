/*
 * Builds the sample trading accounts, goals, bank accounts and mandates of the clients it is
 * given. The IDs are derived from the client's ID and a position, and the fixed mandates point to
 * them by number, so changing the order of a list here breaks those links. A trading account, a
 * bank account and a goal may share a number such as 1011; they are told apart only by the list
 * they stand in. serves decides which bank account fits which trading account.
 */
import type { Client } from './clients.ts';

/** What a client needs to invest: trading accounts, goals, bank accounts and mandates. */
export type TradingAccount = {
  ID: number;
  ClientId: number;
  TradeCode: string;
  /** 1 BSE, 2 NSE, 3 MF Utility. */
  ExchangeId: number;
  SiteTransactionDetailsId: number;
  /** "OB" for an account that trades shares. */
  ClientRegistrationCode: string;
  Holding: string;
  HoldingNature: string;
  ArnNo: string;
  /**
   * The three fields below go together: a minor has a guardian and no nominee, everybody else a
   * nominee with 100 per cent and no guardian.
   */
  NomineeName: string | null;
  NomineePerc: number | null;
  GuardianName: string | null;
};

/**
 * The place in this list becomes the last digit of an account's ID, and the ending is the last
 * letter of its trade code. BSE stands here twice, for funds and for shares, so ExchangeId alone
 * doesn't identify an account.
 */
const EXCHANGES = [
  { ExchangeId: 1, ending: 'B', ClientRegistrationCode: 'MF' },
  { ExchangeId: 2, ending: 'N', ClientRegistrationCode: 'MF' },
  { ExchangeId: 3, ending: 'U', ClientRegistrationCode: 'MF' },
  { ExchangeId: 1, ending: 'S', ClientRegistrationCode: 'OB' },
];

/** The family trades on several exchanges, each member with accounts of his own; everybody else buys funds on BSE. */
const TRADES: Record<number, string> = { 101: 'BNUS', 102: 'BNS', 103: 'BN' };

export const tradingAccounts = (clients: Client[]): TradingAccount[] =>
  clients.flatMap(({ ID, CLIENTCODE, head }) => {
    const minor = ID === 103;
    // All four accounts are made first and filtered afterwards, so an ID depends on the exchange
    // and not on how many accounts a client has. Client 102 with "BNS" gets 1021, 1022 and 1024.
    // The filter's index fits EXCHANGES only because nothing was dropped before.
    return EXCHANGES.map(({ ending, ...exchange }, index) => ({
      ...exchange,
      ID: ID * 10 + index + 1,
      ClientId: ID,
      TradeCode: CLIENTCODE + ending,
      SiteTransactionDetailsId: exchange.ExchangeId,
      Holding: 'Single',
      HoldingNature: 'Single',
      ArnNo: 'ARN-388001',
      NomineeName: minor ? null : head === 101 ? 'Anaya Kulkarni' : 'Sudha Devi',
      NomineePerc: minor ? null : 100,
      GuardianName: minor ? 'Meera Kulkarni' : null,
    })).filter((_, index) => (TRADES[ID] ?? 'B').includes(EXCHANGES[index].ending));
  });

export type Goal = { ID: number; ClientId: number; GoalName: string; IsWealthCreation: boolean; FeeType: number };

/** Every client saves for this. */
export const wealthCreation = (ClientId: number): Goal => ({
  ID: ClientId * 10 + 1,
  ClientId,
  GoalName: 'Wealth Creation',
  IsWealthCreation: true,
  FeeType: 1,
});

/**
 * The extra goals end in 2, next to the 1 that wealthCreation gives, so a client's goals never
 * share an ID.
 */
export const goals = (clients: Client[]): Goal[] =>
  clients.flatMap(({ ID }) => [
    wealthCreation(ID),
    ...(ID === 101 ? [{ ID: 1012, ClientId: ID, GoalName: "Anaya's Education", IsWealthCreation: false, FeeType: 0 }] : []),
    ...(ID === 102 ? [{ ID: 1022, ClientId: ID, GoalName: 'Retirement', IsWealthCreation: false, FeeType: 0 }] : []),
  ]);

export type BankAccount = {
  ID: number;
  ClientId: number;
  BankName: string;
  BranchName: string;
  AccNo: string;
  /** 1 savings, 2 current. */
  type: number;
  AccTypeCode: string;
  IFSCCode: string;
  IsDefault: boolean;
  /** Where it may pay, and be paid. */
  exchanges: number[];
};

const CORAL = { BankName: 'Coral Coast Bank', BranchName: 'Fort, Mumbai', IFSCCode: 'CORL0000101' };
const LAKESIDE = { BankName: 'Lakeside Bank', BranchName: 'Aundh, Pune', IFSCCode: 'LAKE0000207' };
const BANYAN = { BankName: 'Banyan Bank', BranchName: 'Aundh, Pune', IFSCCode: 'BANY0000312' };
/**
 * Spreading copies the reference to exchanges, not the array, so accounts made from this share one
 * list. Replace it, as the first account of client 102 does, rather than change it in place.
 */
const SAVINGS = { type: 1, AccTypeCode: 'SB', exchanges: [1, 2, 3] };
const CURRENT = { type: 2, AccTypeCode: 'CB', exchanges: [1, 2, 3] };

/** Rohan has two accounts at one bank. NSE doesn't know his first one. */
const BANKS: Record<number, Omit<BankAccount, 'ID' | 'ClientId' | 'AccNo' | 'IsDefault'>[]> = {
  101: [
    { ...CORAL, ...SAVINGS },
    { ...LAKESIDE, ...CURRENT },
  ],
  102: [
    { ...LAKESIDE, ...SAVINGS, exchanges: [1] },
    { ...LAKESIDE, ...CURRENT },
    { ...CORAL, ...SAVINGS },
  ],
  103: [{ ...BANYAN, ...SAVINGS }],
};

/**
 * A client without an entry in BANKS gets one savings account. The first account in the list is
 * the default. For client 101 it has the ID 1011 and the number 501010014471.
 */
export const bankAccounts = (clients: Client[]): BankAccount[] =>
  clients.flatMap(({ ID }) =>
    (BANKS[ID] ?? [{ ...CORAL, ...SAVINGS }]).map((bank, index) => ({
      ...bank,
      ID: ID * 10 + index + 1,
      ClientId: ID,
      AccNo: `50${ID}00${index + 1}447${index + 1}`,
      IsDefault: index === 0,
    })),
  );

/** Whether money of a trading account may come from a bank account and go there. */
export const serves = (bank: BankAccount, { ClientId, ExchangeId }: TradingAccount) =>
  bank.ClientId === ClientId && bank.exchanges.includes(ExchangeId);

export type Mandate = {
  ID: number;
  ClientId: number;
  ExchangeId: number;
  /**
   * This and BankId hold the IDs that tradingAccounts and bankAccounts derive.
   */
  ClientTradingId: number;
  BankId: number;
  MandateNumber: string;
  MandateAmount: number;
  Status: string;
  EndDate: string;
};

/**
 * Each mandate joins a trading account and a bank account of the same client on an exchange that
 * the bank account serves. That is why the NSE mandate of client 102 uses account 1022: 1021
 * serves only BSE.
 */
export const mandates = (): Mandate[] => [
  {
    ID: 1,
    ClientId: 101,
    ExchangeId: 1,
    ClientTradingId: 1011,
    BankId: 1011,
    MandateNumber: '7100481',
    MandateAmount: 100000,
    Status: 'Approved',
    EndDate: '2049-12-31',
  },
  {
    ID: 2,
    ClientId: 101,
    ExchangeId: 2,
    ClientTradingId: 1012,
    BankId: 1012,
    MandateNumber: '7100482',
    MandateAmount: 50000,
    Status: 'Approved',
    EndDate: '2040-03-31',
  },
  {
    ID: 3,
    ClientId: 102,
    ExchangeId: 1,
    ClientTradingId: 1021,
    BankId: 1021,
    MandateNumber: '7100517',
    MandateAmount: 25000,
    Status: 'Approved',
    EndDate: '2045-06-30',
  },
  {
    ID: 5,
    ClientId: 102,
    ExchangeId: 2,
    ClientTradingId: 1022,
    BankId: 1022,
    MandateNumber: '7100518',
    MandateAmount: 30000,
    Status: 'Approved',
    EndDate: '2044-12-31',
  },
  {
    ID: 4,
    ClientId: 201,
    ExchangeId: 1,
    ClientTradingId: 2011,
    BankId: 2011,
    MandateNumber: '7100633',
    MandateAmount: 40000,
    Status: 'Approved',
    EndDate: '2050-01-31',
  },
];
