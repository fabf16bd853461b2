import { StyleSheet, View } from 'react-native';
import { checkProfitLossForDay } from '../../core/utils/texts';
import { COLORS } from '../colors';
import { IMAGES } from '../images';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { Icon } from './Icon';
import { Text } from './Text';

/** How a price has moved: `change` tells up from down, `text` says by how much. */
export function PriceChange({ change, text }: { change?: number | string | null; text: string }) {
  const isLoss = checkProfitLossForDay(change) === '-';
  const color = isLoss ? COLORS.RED_COLOR : COLORS.PROFIT_COLOR;
  return (
    <View style={styles.change}>
      <Icon source={IMAGES.PROFIT_ARROW} size={Matrics.ms(10)} tint={color} style={isLoss && styles.down} />
      <Text style={[styles.text, { color }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  change: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(5) },
  text: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs12 },
  down: { transform: [{ rotate: '180deg' }] },
});
