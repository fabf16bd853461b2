/*
 * Turns rows with weights into names and percentages, the heaviest first. Each list is sorted on
 * the raw numbers and only then written as text.
 */
import type { MarketCapWeight, SecurityWeight, SectorWeight } from '../../../core/api/families/portfolioRecords';
import { Validator } from '../../../core/utils/Validator';

const TOP = 10;

/**
 * Sorts a copy, since `sort` works in place and the rows belong to the caller.
 */
const byWeight = <Row extends { Weight: number }>(rows: readonly Row[]) => [...rows].sort((a, b) => b.Weight - a.Weight);

/** "12.5%", from a weight with any number of decimals. */
export const weightText = (weight: number | null | undefined) => `${Validator.formatValue(Number(weight ?? 0).toFixed(2))}%`;

export type Share = { name: string; weight: string };
const share = (name: string | undefined, { Weight }: { Weight: number }): Share => ({ name: name ?? '', weight: weightText(Weight) });

export const topSectors = (rows: readonly SectorWeight[]) =>
  byWeight(rows)
    .slice(0, TOP)
    .map(row => share(row.Sector, row));

/** All of them: there are only a few. */
export const marketCaps = (rows: readonly (MarketCapWeight & Partial<SectorWeight>)[]) =>
  byWeight(rows).map(row => share(row.Sector ?? row.MarketCap, row));

/**
 * The type is chosen before the cut: ten of that type, not those of it among the ten heaviest.
 */
export const topHoldings = (rows: readonly SecurityWeight[], type: 'Equity' | 'Debt') =>
  byWeight(rows.filter(({ Type }) => Type === type))
    .slice(0, TOP)
    .map(row => share(row.Name, row));
