/*
 * Shows a bottom sheet with the issuer's interest rates, one table for each kind of deposit, and
 * the notes that go with them. The kinds, tables and notes come from ./texts, and the chosen kind
 * picks the table that is drawn. Whether the sheet is open is up to the parent: the sheet's own
 * closing and the button at its end both just call onRequestClose.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, Matrics, typography } from '../../../theme';
import { BottomSheet } from '../../../theme/controls/BottomSheet';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { CFDButton } from '../parts/CFDButton';
import { NOTES, RATES, type DepositKind } from './texts';

/**
 * Used twice: as the heading of the sheet and as the spoken name of the group of kinds.
 */
const TITLE = 'Interest & Charges';
/**
 * Object.keys is typed as string[], hence the cast. The order of the keys in RATES is the order of
 * the choices, and a kind added there shows up here by itself.
 */
const KINDS = Object.keys(RATES) as DepositKind[];

/** The issuer's rates by tenure. */
export function ICBottomSheet({ isOpen, onRequestClose }: { isOpen: boolean; onRequestClose: () => void }) {
  const { theme, brand } = useLook();
  // The first kind is chosen at the start. The state lives outside BottomSheet, so the choice
  // outlasts closing and reopening for as long as this component stays mounted.
  const [kind, setKind] = useState(KINDS[0]);
  // A note has up to three parts, and a missing bold or rest is undefined and draws nothing. The
  // first part is also the key, so no two notes may start with the same text.
  return (
    <BottomSheet isVisible={isOpen} onClose={onRequestClose} title={TITLE} snapPoints={['90%']}>
      <View style={styles.sheet}>
        <Text style={[styles.subtitle, { color: theme.fontColor }]}>
          {'INTEREST RATES-ON FIXED DEPOSITS/RENEWALS\n( w.e.f 9th April 2024 )'}
        </Text>
        <View role="radiogroup" aria-label={TITLE} style={[styles.kinds, { borderColor: brand }]}>
          {KINDS.map(name => {
            // Exactly one kind matches, which is what the radio role promises.
            const isChosen = name === kind;
            return (
              <Touchable
                key={name}
                role="radio"
                aria-checked={isChosen}
                onPress={() => setKind(name)}
                style={[styles.kind, isChosen && styles.chosen]}>
                <Text style={[styles.kindText, { color: isChosen ? COLORS.WHITE : theme.fontColor }]}>{name}</Text>
              </Touchable>
            );
          })}
        </View>
        <Table rows={RATES[kind]} />
        {NOTES.map(([start, bold, rest]) => (
          <Text key={start} style={[styles.note, { color: theme.fontColor }]}>
            {start}
            <Text style={styles.bold}>{bold}</Text>
            {rest}
          </Text>
        ))}
        <Text style={styles.warning}>*May Be This Rate Are Changed</Text>
        <CFDButton txt="Got it" onPress={onRequestClose} style={styles.button} />
      </View>
    </BottomSheet>
  );
}

/**
 * Row 0 holds the column titles, so it alone is bold and has its own background, which depends on
 * dark mode. The first cell is the key of its row, for example 'Periods (Months)', '12', '18', so
 * a period may stand only once in a table.
 */
function Table({ rows }: { rows: string[][] }) {
  const { theme, dark } = useLook();
  return (
    <View style={styles.table}>
      {rows.map((cells, row) => (
        <View
          key={cells[0]}
          style={[styles.row, { backgroundColor: row ? theme.backgroundColor : dark ? COLORS.DARK_BLACK : COLORS.LIGHT_BLUE }]}>
          {cells.map((cell, column) => (
            <Text key={column} style={[styles.cell, row === 0 && styles.bold, { color: theme.fontColor }]}>
              {cell}
            </Text>
          ))}
        </View>
      ))}
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
/**
 * Each row lays out its cells on its own; the columns line up because all cells have flex: 1 and
 * every row has the same number of them. The table hides its overflow so that the row backgrounds
 * keep within its rounded corners.
 */
const styles = StyleSheet.create({
  sheet: { gap: Matrics.ms(14), paddingHorizontal: Matrics.ms(16) },
  subtitle: { textAlign: 'center', fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
  kinds: { flexDirection: 'row', borderWidth: 1, borderRadius: Matrics.ms(8), overflow: 'hidden' },
  kind: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Matrics.ms(10) },
  chosen: { backgroundColor: COLORS.BRIGHT_BLUE },
  kindText: { textAlign: 'center', fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs12 },
  table: { borderWidth: StyleSheet.hairlineWidth, borderColor: COLORS.FAINT_GRAY, borderRadius: Matrics.ms(8), overflow: 'hidden' },
  row: { flexDirection: 'row' },
  cell: {
    flex: 1,
    padding: Matrics.ms(8),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.FAINT_GRAY,
    textAlign: 'center',
    fontSize: fontSizes.fs12,
  },
  note: { fontSize: fontSizes.fs12 },
  bold: { fontFamily: fontFamily.GoogleSans.Bold },
  warning: { color: COLORS.SECONDARY, fontSize: fontSizes.fs12 },
  button: { width: '60%' },
});
