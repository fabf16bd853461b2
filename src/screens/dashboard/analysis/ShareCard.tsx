/*
 * Shows a row of tabs, one for each list, and below them the names and weights of the chosen list.
 * A press on a tab changes the index kept here, and the rows follow from it. The lists and their
 * order come from the parent, and the weights are printed as they arrive.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { Matrics } from '../../../theme/metrics';
import { typography } from '../../../theme/typography';
import { useLook } from '../../../theme/useLook';
import type { Share } from './weights';

/**
 * At least one list is needed, since the first is shown at the start. The labels serve as keys and
 * must differ from each other.
 */
type ShareCardProps = { lists: readonly { label: string; shares: readonly Share[] }[] };

/** One of several lists of shares, and the switch between them. */
export function ShareCard({ lists }: ShareCardProps) {
  const { theme, accent } = useLook();
  // An index, not a label, so the choice outlasts fresh lists and a change of language. It relies
  // on the number of lists not shrinking. The chosen list may be empty, and then the card has its
  // tabs alone.
  const [chosen, choose] = useState(0);

  return (
    <SoftShadow style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
      <View role="tablist" style={[styles.tabs, { borderBottomColor: theme.borderColor }]}>
        {lists.map(({ label }, index) => (
          <Touchable
            key={label}
            role="tab"
            aria-selected={index === chosen}
            onPress={() => choose(index)}
            style={[styles.tab, index === chosen && { borderBottomColor: accent }]}>
            <Text style={[styles.label, { color: index === chosen ? accent : theme.investmentOptions }]}>{label}</Text>
          </Touchable>
        ))}
      </View>
      {lists[chosen].shares.map(({ name, weight }, index) => (
        <View key={index} style={styles.row}>
          <Text style={[styles.name, { color: theme.investmentOptions }]}>{name}</Text>
          <Text style={[styles.weight, { color: theme.fontColor }]}>{weight}</Text>
        </View>
      ))}
    </SoftShadow>
  );
}

const { fontFamily, fontSizes } = typography;
/**
 * Each tab has the line below it, transparent until it is chosen, so a choice changes a colour and
 * not the height. `flex` on the name lets a long one wrap, while the weight stays at the right
 * edge.
 */
const styles = StyleSheet.create({
  card: { paddingBottom: Matrics.ms(8) },
  tabs: { flexDirection: 'row', marginBottom: Matrics.ms(6), borderBottomWidth: 1 },
  tab: { flex: 1, alignItems: 'center', paddingVertical: Matrics.ms(12), borderBottomWidth: 2, borderBottomColor: 'transparent' },
  label: { fontSize: fontSizes.fs13, fontFamily: fontFamily.GoogleSans.Medium },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Matrics.ms(12),
    paddingVertical: Matrics.ms(8),
    paddingHorizontal: Matrics.ms(14),
  },
  name: { flex: 1, fontSize: fontSizes.fs13 },
  weight: { fontSize: fontSizes.fs13, fontFamily: fontFamily.GoogleSans.SemiBold },
});
