import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { rowKey } from '../../../core/utils/rowKey';
import { COLORS, Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

export type Column<Row> = {
  title: string;
  /** On the phone that the design was drawn for. */
  width: number;
  align?: 'left' | 'center' | 'right';
  cell: (row: Row) => ReactNode;
};

/** Columns of fixed width, which scroll sideways where they don't fit. */
export function Table<Row extends object>({ columns, rows }: { columns: readonly Column<Row>[]; rows: readonly Row[] }) {
  const { theme, brand } = useLook();
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.table}>
      <View role="table">
        <View role="row" style={[styles.row, { backgroundColor: brand }]}>
          {columns.map(({ title, width, align = 'center' }) => (
            <Text key={title} role="columnheader" style={[styles.text, styles.title, { width: Matrics.ms(width), textAlign: align }]}>
              {title}
            </Text>
          ))}
        </View>
        {rows.map(row => (
          <View key={rowKey(row)} role="row" style={[styles.row, styles.line, { borderBottomColor: theme.overlay_dark_1 }]}>
            {columns.map(({ title, width, align = 'center', cell }) => {
              const content = cell(row);
              return (
                <View key={title} role="cell" style={[styles.cell, { width: Matrics.ms(width) }]}>
                  {typeof content === 'object' ? (
                    content
                  ) : (
                    <Text style={[styles.text, { color: theme.fontColor, textAlign: align }]}>{content}</Text>
                  )}
                </View>
              );
            })}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  table: { flexGrow: 0 }, // else as high as a dialog can be
  row: { flexDirection: 'row', alignItems: 'center', minHeight: Matrics.ms(44) },
  line: { paddingVertical: Matrics.ms(6), borderBottomWidth: 1 },
  cell: { justifyContent: 'center' },
  text: { paddingHorizontal: Matrics.ms(4), fontSize: fontSizes.fs12 },
  title: { color: COLORS.WHITE, fontFamily: fontFamily.GoogleSans.SemiBold },
});
