/*
 * Draws a small table of returns from cells that are already texts. The heading is put in front of
 * the given rows and runs through the same loop, so its columns line up with theirs.
 */
import { StyleSheet, View } from 'react-native';
import { Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

/**
 * The first place is empty because names stand below it. Each row must bring its cells in this
 * order.
 */
const HEADING = ['', '1Y', '3Y', '5Y'];

/** How the fund did beside its category, over one, three and five years. */
export function RankingTable({ category, rows }: { category?: string; rows: readonly (readonly string[])[] }) {
  const { theme } = useLook();
  return (
    <>
      {category && <Text style={[styles.text, { color: theme.fontColor }]}>{`Category: ${category}`}</Text>}
      {[HEADING, ...rows].map((cells, line) => (
        <View key={line} style={[styles.row, { borderColor: theme.borderColor }]}>
          {cells.map((cell, column) => (
            <Text
              key={column}
              style={[styles.text, { color: theme.fontColor }, column ? styles.figure : styles.name, !line && styles.bold]}>
              {cell}
            </Text>
          ))}
        </View>
      ))}
    </>
  );
}

const { fontFamily, fontSizes } = typography;
/**
 * One name and three figures take 35 + 3 × 21.66 = 99.98 percent of the width; a fifth column
 * would not fit.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: Matrics.ms(8), borderBottomWidth: 1 },
  text: { fontSize: fontSizes.fs13 },
  bold: { fontFamily: fontFamily.GoogleSans.Bold },
  name: { width: '35%' },
  figure: { width: '21.66%', textAlign: 'center' },
});
