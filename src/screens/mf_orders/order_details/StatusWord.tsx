import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { COLORS, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';

type StatusWordProps = { word: string; color: string; icon?: ImageSourcePropType };

/** How an order or its payment stands, in the word's own colour. Black is the one ground on which all of them can be read. */
export const StatusWord = ({ word, color, icon }: StatusWordProps) => (
  <View style={styles.ground}>
    {icon && <Icon source={icon} size={Matrics.ms(14)} />}
    <Text style={[styles.word, { color }]}>{word}</Text>
  </View>
);

const styles = StyleSheet.create({
  ground: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Matrics.ms(6),
    paddingHorizontal: Matrics.ms(10),
    paddingVertical: Matrics.ms(3),
    borderRadius: Matrics.ms(12),
    backgroundColor: COLORS.BLACK,
  },
  word: { fontFamily: typography.fontFamily.GoogleSans.Bold, fontSize: typography.fontSizes.fs12 },
});
