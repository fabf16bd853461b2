/*
 * Lays out the record of a folio as titled cards, each a small grid of facts. folioSections turns
 * the record and the folio number into sections, rows and cells, and the component only translates
 * their labels and places them. FolioFact then decides how a single cell shows its value.
 */
import { StyleSheet, View } from 'react-native';
import type { HoldingRow } from '../../../core/api/families/portfolioRecords';
import type { FolioRecord } from '../../../core/api/families/products';
import { useTranslation } from '../../../i18n';
import { Matrics, typography } from '../../../theme';
import { FolioChip } from '../../../theme/controls/FolioChip';
import { SchemeTitle } from '../../../theme/controls/SchemeTitle';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { folioSections, type FolioCell } from './folioSections';

/** What the fund house has on record for a folio: its investor, contact, bank, nominees and joint holders. */
export function DisplayFolio({ data, folioData }: { data?: HoldingRow; folioData: FolioRecord }) {
  // The holding is optional: without it the title has an empty name and folioSections gets no
  // folio number. A record without details is replaced by an empty object, so folioSections always
  // has one to read.
  const { theme, accent } = useLook();
  const { t } = useTranslation();
  // Within a row a wide cell takes two shares and a plain one a single share, so one of each split
  // the width 2 to 1. Each cell after the first carries a line on its left: three cells have two
  // lines between them. The translated label is passed after the spread, because it has to replace
  // the key in the cell. Labels are also React keys, so they must not repeat within a row.
  return (
    <View style={styles.page}>
      <SchemeTitle code={data?.Code} name={data?.ScriptName ?? ''} />
      {folioSections(folioData.HolderContactBankDetails ?? {}, data?.FolioNo).map(({ title, rows }) => (
        <View key={title} style={styles.section}>
          <Text role="heading" numberOfLines={2} style={[styles.title, { color: accent }]}>
            {t(title)}
          </Text>
          <SoftShadow style={[styles.card, { backgroundColor: theme.backgroundColor }]}>
            {rows.map((cells, row) => (
              <View key={row} style={styles.row}>
                {cells.map((cell, at) => (
                  <View
                    key={cell.label}
                    style={[styles.cell, { borderColor: theme.overlay_dark_1 }, cell.isWide && styles.wide, at > 0 && styles.divided]}>
                    <FolioFact {...cell} label={t(cell.label)} />
                  </View>
                ))}
              </View>
            ))}
          </SoftShadow>
        </View>
      ))}
    </View>
  );
}

/**
 * A folio number becomes a chip, unless its value is "-", which is shown as plain text like any
 * other fact.
 */
function FolioFact({ label, value, isFolio }: FolioCell) {
  const { theme } = useLook();
  return (
    <>
      <Text style={[styles.label, { color: theme.percentageText }]}>{label}</Text>
      {isFolio && value !== '-' ? <FolioChip folio={value} /> : <Text style={[styles.value, { color: theme.fontColor }]}>{value}</Text>}
    </>
  );
}

const { fontFamily, fontSizes } = typography;
/**
 * The cell aligns its content to the start, so a chip keeps its own width and does not stretch;
 * the limit on value makes long text wrap inside the cell.
 */
const styles = StyleSheet.create({
  page: { gap: Matrics.ms(16), padding: Matrics.ms(16), paddingBottom: Matrics.ms(50) },
  section: { gap: Matrics.ms(8) },
  title: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs15 },
  card: { gap: Matrics.ms(14), padding: Matrics.ms(12) },
  row: { flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'flex-start', gap: Matrics.ms(3), paddingHorizontal: Matrics.ms(6) },
  wide: { flex: 2 },
  divided: { borderLeftWidth: 1 },
  label: { fontSize: fontSizes.fs11 },
  value: { maxWidth: '100%', fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs12 },
});
