import { StyleSheet, View } from 'react-native';
import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { useTranslation } from '../../i18n';
import { Matrics } from '../../theme';
import { SchemeTitle } from '../../theme/controls/SchemeTitle';
import { SoftShadow } from '../../theme/controls/SoftShadow';
import { useLook } from '../../theme/useLook';
import { FactRow, type Fact } from './FactRow';

/** What a holding is, fact by fact. The labels are keys of texts. */
export function FactsCard({ holding, facts }: { holding: HoldingRow; facts: readonly Fact[] }) {
  const { theme } = useLook();
  const { t } = useTranslation();
  return (
    <View style={styles.place}>
      <SoftShadow style={[styles.card, { backgroundColor: theme.backgroundColor }]}>
        <SchemeTitle code={holding.Logo} name={holding.ScriptName ?? ''} />
        {facts.map(fact => (
          <FactRow key={fact.label} {...fact} label={t(fact.label)} />
        ))}
      </SoftShadow>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { padding: Matrics.ms(14) },
  card: { padding: Matrics.ms(14) },
});
