import { StyleSheet, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';
import type { KCContentItem } from '../../../core/api/families/content';
import { IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { dateText } from '../dateText';

type KCNameAndDateProps = { content: KCContentItem['content']; fontSize?: number };

/** Who wrote an item, and when. */
export const KCNameAndDate = ({ content, fontSize = typography.fontSizes.fs11 }: KCNameAndDateProps) => (
  <View style={styles.row}>
    <Fact icon={IMAGES.PROFILE} text={content.AuthorName} fontSize={fontSize} style={styles.author} />
    <Fact icon={IMAGES.DATEPICKER} text={dateText(content.ModDate)} fontSize={fontSize} />
  </View>
);

type FactProps = { icon: ImageSourcePropType; text?: string | null; fontSize: number; style?: StyleProp<ViewStyle> };

function Fact({ icon, text, fontSize, style }: FactProps) {
  const { theme } = useLook();
  if (!text) return <View />;
  return (
    <View style={[styles.fact, style]}>
      <Icon source={icon} size={fontSize + 1} tint={theme.investmentTitle} />
      <Text numberOfLines={1} style={[styles.text, { color: theme.investmentTitle, fontSize }]}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Matrics.ms(10) },
  /** A long name gives way to the date. */
  author: { flexShrink: 1 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(5) },
  text: { flexShrink: 1 },
});
