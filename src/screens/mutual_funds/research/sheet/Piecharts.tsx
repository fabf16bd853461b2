/*
 * Turns a fund's asset split into coloured, labelled slices and draws them as a pie with a legend.
 * Both take the same array, so their colours and order agree.
 */
import { StyleSheet, View } from 'react-native';
import { i18Key, i18n } from '../../../../i18n';
import { Matrics } from '../../../../theme';
import { Legend } from '../../../../theme/charts/Legend';
import { PieChart } from '../../../../theme/charts/PieChart';

/**
 * This table drives the type of the allocation, the texts and the slices, in this order. The const
 * assertion keeps the field names literal, which AssetAllocation needs for its keys.
 */
const SLICES = [
  { field: 'AABRPAssetAllocEquityNet', name: i18Key.EQUITY, color: '#ee5b80' },
  { field: 'AABRPAssetAllocCashNet', name: i18Key.CASH, color: '#f2a25d' },
  { field: 'AABRPAssetAllocBondNet', name: i18Key.DEBT, color: '#7cb5ec' },
  { field: 'AABRPOtherNet', name: i18Key.OTHERS, color: '#e85354' },
] as const;

/** Per cent of the fund by asset class. */
export type AssetAllocation = Partial<Record<(typeof SLICES)[number]['field'], number>>;

/** The asset classes in words: "Equity (65.40%)". */
export const allocationTexts = (allocation: AssetAllocation) =>
  SLICES.map(({ field, name, color }) => {
    // An absent class counts as 0 and keeps its entry, with "(0.00%)" in its text.
    const value = Number(allocation[field] ?? 0);
    return { value, color, text: `${i18n.t(name)} (${value.toFixed(2)}%)` };
  });

/** What a fund is invested in, by asset class. */
export function Piecharts(allocation: AssetAllocation) {
  const slices = allocationTexts(allocation);
  if (slices.every(({ value }) => value === 0)) return null;
  return (
    <View style={styles.pie}>
      <PieChart slices={slices} size={200} />
      <Legend entries={slices} />
    </View>
  );
}

const styles = StyleSheet.create({ pie: { alignItems: 'center', gap: Matrics.ms(12) } });
