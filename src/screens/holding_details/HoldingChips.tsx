import { StyleSheet, View } from 'react-native';
import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { Matrics } from '../../theme';
import { FolioChip } from '../../theme/controls/FolioChip';

/** How risky a holding is, and of which category. Its place stays when the back end knows neither. */
export const HoldingChips = ({ holding: { FSCBI_IndianRiskLevel: risk, Category: category } }: { holding: HoldingRow }) => (
  <View style={styles.row}>
    {risk ? <FolioChip folio={risk} /> : null}
    {category ? <FolioChip folio={category} /> : null}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Matrics.ms(8), height: Matrics.ms(24) },
});
