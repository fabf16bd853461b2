/*
 * Draws the card of one group of funds: a coloured band with the name and an arrow, and the
 * group's figures beneath. The card keeps no state; whether it is expanded comes from the parent,
 * which is told the name on a press.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { overlayWhite } from '../../core/utils/colours';
import { IMAGES, Matrics, typography } from '../../theme';
import { SoftShadow } from '../../theme/controls/SoftShadow';
import { SortArrow } from '../../theme/controls/SortArrow';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';
import { FundFigures } from './FundFigures';

/**
 * Since onPress receives the name, one function can serve all cards. That lets memo skip a card
 * whose props are unchanged; a new function at each render would defeat it.
 */
type FundGroupCardProps = { group: HoldingRow; name: string; isExpanded: boolean; onPress: (name: string) => void };

/** What a client holds of one asset class, category or fund house. A press shows the funds. */
export const FundGroupCard = memo(function FundGroupCard({ group, name, isExpanded, onPress }: FundGroupCardProps) {
  const { theme, dark, brand } = useLook();
  // The Pressable fills the card but comes first, so it lies beneath the band and the figures. The
  // band has pointerEvents "none", without which a press on the name would stop there.
  return (
    <SoftShadow style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
      <Pressable role="button" aria-label={name} aria-expanded={isExpanded} onPress={() => onPress(name)} style={styles.press} />
      <View style={[styles.band, { backgroundColor: overlayWhite(brand, 0.7, !dark) }]}>
        <Text numberOfLines={1} style={[styles.name, { color: theme.fontColor }]}>
          {name}
        </Text>
        <SortArrow direction={isExpanded ? 'up' : 'down'} inactive={false} customIcon={IMAGES.DOWN} iconStyle={styles.arrow} />
      </View>
      <FundFigures of={group} />
    </SoftShadow>
  );
});

const ARROW = Matrics.ms(15);
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  press: { ...StyleSheet.absoluteFill },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Matrics.ms(10),
    height: Matrics.vs(35),
    marginBottom: Matrics.ms(10),
    paddingHorizontal: Matrics.ms(12),
    pointerEvents: 'none',
  },
  name: { flex: 1, fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs13 },
  arrow: { width: ARROW, height: ARROW },
});
