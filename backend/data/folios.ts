import type { Holding } from './holdings.ts';
import { schemeOf, type Scheme } from './schemes.ts';

/** The mutual funds that the clients hold. */
export type Folio = {
  FolioId: number;
  ClientId: number;
  FolioNo: string;
  scheme: Scheme;
  units: number;
  /** Rupees. */
  invested: number;
  /** Days since the first purchase. */
  days: number;
};

export const folios = (holdings: Holding[]): Folio[] =>
  holdings.flatMap(holding => {
    const { row, position } = holding;
    const scheme = schemeOf(row.ScriptId);
    return scheme ? { FolioId: position.ID, ClientId: row.ClientId, FolioNo: row.FolioNo ?? '', scheme, ...lotOf(holding) } : [];
  });

/** How much of something is held, what it cost, and since when. */
export const lotOf = ({ row, position }: Holding) => ({
  units: row.CurrentUnits ?? 0,
  invested: row.InvestedCapital ?? 0,
  days: Math.max(...position.trades.map(({ days }) => days)),
});

/** What selling units today brings. Gains within a year are taxed at another rate, and the fund house takes an exit load. */
export function saleOf({ units, invested, days }: ReturnType<typeof lotOf>, price: number, sold = units) {
  const value = sold * price;
  const gain = value - (invested * sold) / units;
  const long = days > 365;
  const exitLoad = long ? 0 : value * 0.01;
  const rounded = (amount: number) => Math.round(amount * 100) / 100;
  return {
    Amount: rounded(value),
    ExitLoad: rounded(exitLoad),
    GainST: rounded(long ? 0 : gain),
    GainLT: rounded(long ? gain : 0),
    LossST: rounded(long ? 0 : Math.max(0, -gain)),
    TaxST: rounded(long ? 0 : Math.max(0, gain) * 0.2),
    TaxLT: rounded(long ? Math.max(0, gain) * 0.125 : 0),
    NetAmount: rounded(value - exitLoad),
  };
}
