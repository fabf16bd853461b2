import { memo, startTransition, useCallback, useEffect, useLayoutEffect, useRef, useState, type ComponentRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Matrics } from '../../../theme';
import { useDashboardScroll } from './dashboardScroll';
import type { InvestmentRow } from './levels';

type SeenRowsProps = {
  rows: readonly InvestmentRow[];
  rowHeight: number;
  /** Keep the function the same: rows are only drawn anew with another one. */
  renderRow: (row: InvestmentRow, index: number) => ReactNode;
};

/** Rows come and go in blocks of this many. */
const BLOCK = 5;
/** What is drawn at once when the list appears. The rest follows without holding anything up. */
const FIRST_BLOCKS = 3;

/** A list that lies in the dashboard's scroll view, however long. Only what is less than a screen away is drawn. */
export function SeenRows({ rows, rowHeight, renderRow }: SeenRowsProps) {
  const list = useRef<ComponentRef<typeof View>>(null);
  const [first, setFirst] = useState(0);
  const blockHeight = BLOCK * rowHeight;
  const all = Math.ceil(rows.length / BLOCK);
  const [isWhole, setWhole] = useState(false);
  const drawn = Math.min(all, isWhole ? Math.ceil((3 * Matrics.screenHeight) / blockHeight) + 1 : FIRST_BLOCKS);

  const look = useCallback(() => {
    if (!list.current) return;
    const { top } = (list.current as unknown as Element).getBoundingClientRect();
    const above = Math.floor((-top - Matrics.screenHeight) / blockHeight);
    startTransition(() => setFirst(Math.max(0, Math.min(above, all - drawn))));
  }, [blockHeight, all, drawn]);
  useDashboardScroll(look);
  useLayoutEffect(look, [look]);
  useEffect(() => startTransition(() => setWhole(true)), []);

  return (
    <View ref={list} style={{ height: rows.length * rowHeight }}>
      {Array.from({ length: drawn }, (_, at) => (
        <Block key={first + at} at={first + at} rows={rows} rowHeight={rowHeight} renderRow={renderRow} />
      ))}
    </View>
  );
}

const Block = memo(function Block({ at, rows, rowHeight, renderRow }: SeenRowsProps & { at: number }) {
  const start = at * BLOCK;
  return (
    <View style={[styles.block, { top: start * rowHeight }]}>
      {rows.slice(start, start + BLOCK).map((row, index) => renderRow(row, start + index))}
    </View>
  );
});

const styles = StyleSheet.create({ block: { position: 'absolute', left: 0, right: 0 } });
