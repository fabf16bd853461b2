import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { percentText } from '../../core/utils/numbers';
import { COLORS, IMAGES, Matrics } from '../../theme';
import { cellStyles } from '../../theme/controls/AmountBox';
import { Icon } from '../../theme/controls/Icon';
import { MarkedText } from '../../theme/controls/MarkedText';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';

type ABSandXIRRcomponentProps = {
  /** Percent. */
  GrandXirr?: number | null;
  ABS?: number | null;
  /** Stands in the place of a return that nobody knows. */
  placeholder?: string;
  isXIRR: boolean;
  onPress: () => void;
};

/** The return by the year or as a whole; a press changes between the two. The line before it is its own: without a return there is none. */
export function ABSandXIRRcomponent({ GrandXirr, ABS, placeholder, isXIRR, onPress }: ABSandXIRRcomponentProps) {
  const { theme, dark, brand } = useLook();
  const { t } = useTranslation();
  const percent = isXIRR ? GrandXirr : ABS;
  const plain = dark ? [COLORS.WHITE, COLORS.GRAY_0] : [COLORS.BLACK, COLORS.BLACK];
  const [valueColor, captionColor] = isXIRR ? plain : [COLORS.LOSS_COLOR, COLORS.LOSS_COLOR];

  // The cell keeps its place in the row.
  if (placeholder === undefined && GrandXirr == null && ABS == null) return <View style={cellStyles.cell} />;
  return (
    <Touchable activeOpacity={1} onPress={onPress} style={cellStyles.cell}>
      <Text style={[cellStyles.value, { color: valueColor }]}>{placeholder ?? (percent == null ? '-' : percentText(percent))}</Text>
      <MarkedText
        icon={<Icon source={IMAGES.SORT_ARROWS} size={Matrics.ms(10)} tint={dark ? theme.placeholderColor : brand} />}
        style={[cellStyles.caption, { color: captionColor }]}>
        {t(isXIRR ? i18Key.XIRR : i18Key.ABS)}
      </MarkedText>
      <View style={[cellStyles.divider, styles.before]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ before: { left: 0 } });
