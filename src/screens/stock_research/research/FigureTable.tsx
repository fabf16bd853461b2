import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';

type FigureTableProps = {
  /** How wide the columns are to each other. */
  widths: readonly number[];
  titles?: readonly string[];
  rows?: readonly (readonly ReactNode[])[];
  /** Of the figures. */
  color?: string;
};

/** Names with their figures, which stand at the right. */
export function FigureTable({ widths, titles, rows = [], color = COLORS.GRAY_5 }: FigureTableProps) {
  const line = (cells: readonly ReactNode[], look: object) =>
    cells.map((cell, column) => (
      <View key={column} style={{ flex: widths[column] }}>
        {typeof cell === 'string' ? <Text style={[styles.text, look, column > 0 && styles.figure]}>{cell}</Text> : cell}
      </View>
    ));
  return (
    <View>
      {titles && <View style={[styles.row, styles.ruled]}>{line(titles, styles.title)}</View>}
      {rows.map((cells, index) => (
        <View key={index} style={[styles.row, index < rows.length - 1 && styles.ruled]}>
          {line(cells, { color })}
        </View>
      ))}
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(6), paddingVertical: Matrics.ms(8) },
  ruled: { borderBottomWidth: 1, borderBottomColor: COLORS.GRAPH_1 },
  text: { fontSize: fontSizes.fs11 },
  title: { color: COLORS.MATEBLACK, fontFamily: fontFamily.GoogleSans.Medium },
  figure: { textAlign: 'right' },
});
