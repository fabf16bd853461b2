import { ScrollView, StyleSheet, View } from 'react-native';
import { pop } from '../../../core/navigation/Navigation';
import { overlayWhite } from '../../../core/utils/colours';
import { COLORS, Matrics, typography } from '../../../theme';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { RootView } from '../../../theme/controls/RootView';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { CUTOFF_TIMINGS, type Timings } from './cutoffTimings';

/** Until when the exchanges take the orders of a day, and how long each payment mode takes. */
export function ExchangeCutoffScreen() {
  const { accent } = useLook();
  return (
    <RootView>
      <DefaultHeader handleBack={() => pop()} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <Text role="heading" style={[styles.title, { color: accent }]}>
          Exchange Cut-off timings for Mutual Fund Transactions
        </Text>
        {CUTOFF_TIMINGS.map(timings => (
          <TimingsTable key={timings.title} {...timings} />
        ))}
      </ScrollView>
    </RootView>
  );
}

function TimingsTable({ title, note, columns, rows }: Timings) {
  const { theme, dark, brand } = useLook();
  const color = { color: theme.fontColor };
  return (
    <View style={styles.section}>
      <Text role="heading" style={[styles.caption, color]}>
        {title}
      </Text>
      <View role="table" aria-label={title} style={[styles.table, { borderColor: theme.overlay_dark_1 }]}>
        <View role="row" style={[styles.row, { backgroundColor: overlayWhite(brand, 0.85, !dark) }]}>
          {columns.map(column => (
            <Text key={column} role="columnheader" style={[styles.cell, styles.head, color]}>
              {column}
            </Text>
          ))}
        </View>
        {rows.map((row, at) => (
          <View key={at} role="row" style={[styles.row, { backgroundColor: dark ? COLORS.DARK_BLACK : COLORS.GRAY_2 }]}>
            {row.map((lines, column) => (
              <View key={column} role="cell" style={styles.cell}>
                {lines.map(line =>
                  typeof line === 'string' ? (
                    <Text key={line} style={[styles.line, color]}>
                      {line}
                    </Text>
                  ) : (
                    <Text key={line.small} style={[styles.small, { color: theme.percentageText }]}>
                      {line.small}
                    </Text>
                  ),
                )}
              </View>
            ))}
          </View>
        ))}
      </View>
      {note && <Text style={styles.note}>{note}</Text>}
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  page: { gap: Matrics.ms(24), padding: Matrics.ms(16), paddingBottom: Matrics.ms(40) },
  title: { textAlign: 'center', fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs17 },
  section: { gap: Matrics.ms(8) },
  caption: { textAlign: 'center', fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs14 },
  table: { borderWidth: 1, borderRadius: Matrics.ms(8), overflow: 'hidden' },
  row: { flexDirection: 'row' },
  cell: { flex: 1, gap: Matrics.ms(3), padding: Matrics.ms(8) },
  head: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs12 },
  line: { fontSize: fontSizes.fs12 },
  small: { fontSize: fontSizes.fs10 },
  note: { color: COLORS.SELECTED_SECTION, fontSize: fontSizes.fs11 },
});
