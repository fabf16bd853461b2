import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { textOf, type State } from '../../theme/testing/textOf';
import { PRODUCTS } from '../holdings/products';
import { TRANSACTION_LAYOUTS } from '../holdings/transactionLayouts';
import { DayChange } from './DayChange';
import { FiguresCard } from './FiguresCard';
import { HOLDING_PAGES } from './pages';
import { PMSDetailsSheet } from './PMSDetailsSheet';
import { RenderStockOrderItem } from './RenderStockOrderItem';
import { TRANSACTION_FACTS } from './transactionFacts';

const short = { Auth: { isAmtsFormated: true } };
const priced = { Home: { maxProductRateDate: '2025-01-05T00:00:00' } };
const share: HoldingRow = {
  InvestedCapital: 1234567.5,
  CurrentValue: 1500,
  NetPL: 0,
  XIRR: 12.5,
  CurrentUnits: 1500,
  Avgdays: 90,
  CurrentRate: 20,
  CurrentDate: '2025-01-03',
};
const deposit: HoldingRow = {
  InvestedCapital: 0,
  CurrentRate: 7.25,
  MaturityDate: '2027-03-31T00:00:00',
  MaturityValue: 1250000,
  InterestFrequency: 'Yearly',
  XIRR: 9,
};
const bought = { TransactionDate: '2025-02-01T00:00:00', TransactionType: 'BUY', Amount: 150000, UnitPricePerUnit: 7.25 };

test.each<[string, ReactNode, State, string]>([
  [
    'a share',
    <FiguresCard holding={share} page={HOLDING_PAGES.StockDetails} />,
    priced,
    'Invested ₹12,34,567.5 Current ₹1,500 Gain / Loss 0 XIRR 12.50% Available Qty 1,500 Avg. Wtd Days: 90 Cur. Price ₹20 Avg. Price 0 ' +
      'Valuation Update Date : 03-01-2025',
  ],
  [
    'a deposit',
    <FiguresCard holding={deposit} page={HOLDING_PAGES.FDDetails} />,
    short,
    'Invested 0 Current 0 Gain / Loss 0 Interest Rate 7.25% Maturity Date 31/03/2027 Maturity Value ₹12.50 L Scheme Type - Interest Frequency Yearly',
  ],
  ['a fall', <DayChange TodayPL={-0.1} TodayPLPer={-0.456} />, {}, '1 Day Change -0.46%'],
  [
    'a managed fund while its manager is not known',
    <PMSDetailsSheet isAIF holding={{ ScriptName: 'Fund II', ISIN: null }} />,
    {},
    'Fund II Product Name Issuer Name Fund II Security Name Fund II ISIN - Asset Class Category Fund Manager Fund Type Risk Category Theme Custodian AIF Type',
  ],
  [
    'a purchase that bears interest',
    <RenderStockOrderItem item={{ ...bought, InvestmentPeriod: 5 }} layout={PRODUCTS.FD.transactions} />,
    short,
    '01/02/2025 Txn Type: BUY Investment Period : 5Years Invested Value ₹1.50 L Interest Rate 7.25% Maturity Date -',
  ],
  [
    'a purchase of units, whose price has four decimals',
    <RenderStockOrderItem isTraded item={{ ...bought, Units: 12.5, UnitPricePerUnit: 45.6789 }} layout={TRANSACTION_LAYOUTS.mutualFund} />,
    {},
    '01/02/2025 Txn Type: BUY Amount ₹1,50,000 Units 12.5 NAV ₹45.6789',
  ],
  [
    'a loan that has no units',
    <RenderStockOrderItem item={bought} layout={PRODUCTS.P2P.transactions} />,
    {},
    '01/02/2025 Txn Type: BUY Amount ₹1,50,000 Units -',
  ],
])('%s', (_, part, state, text) => expect(textOf(part, state)).toBe(text));

const told = ({ note, facts }: ReturnType<(typeof TRANSACTION_FACTS)['FDTransactions']>) =>
  [note, ...facts].map(({ label, value }) => `${label.split(':')[1]} ${value}`).join(', ');
test.each([
  ['a loss', TRANSACTION_FACTS.PMSTransactionDetails({ NetPL: -1500, Amount: 0 }), 'investment_date , booked_pnl ₹-1500'],
  [
    'a deposit',
    TRANSACTION_FACTS.FDTransactions({ FDR: 'F1', Tenure: 5, MaturityDate: '2026-03-05', ExpectedInterest: 7.1 }, 'Years'),
    'fdr F1, investment_date , investment_amount ₹0, tenure 5Years, maturity_date 5 March 2026, expexted_interest 7.1%',
  ],
])('the page of a transaction: %s', (_, page, text) => expect(told(page as never)).toBe(text));
