import { StyleSheet, View } from 'react-native';
import { COLORS, IMAGES, Matrics, typography } from '..';
import type { Amount } from '../../core/utils/numbers';
import { useAmountText } from '../../core/utils/useAmountText';
import { useLook } from '../useLook';
import { Icon } from './Icon';
import { MarkedText } from './MarkedText';
import { Text } from './Text';
import { Touchable } from './Touchable';

type AmountBoxProps = {
  amount?: Amount;
  txt: string;
  /** Stands in the place of an amount that nobody knows. */
  placeholder?: string;
  isPressable?: boolean;
  onPress?: () => void;
  /** No line after it: it is the last of its row, or the next cell brings its own. */
  disableBorder?: boolean;
  lossColorEnabled?: boolean;
  /** The caption opens something. */
  isShowDownArrow?: boolean;
  onPressDownArrow?: () => void;
};

/** One amount with its caption. */
export function AmountBox(props: AmountBoxProps) {
  const {
    amount,
    txt,
    placeholder,
    isPressable = false,
    onPress,
    disableBorder,
    lossColorEnabled,
    isShowDownArrow,
    onPressDownArrow,
  } = props;
  const { theme } = useLook();
  const amountText = useAmountText({ bareZero: true });
  const plain = isPressable && !lossColorEnabled ? COLORS.PRIMARY : theme.fontColor;
  const color = lossColorEnabled && Number(amount) < 0 ? COLORS.RED_COLOR : plain;
  const arrow = isShowDownArrow && <Icon source={IMAGES.DOWN} size={Matrics.ms(8)} tint={theme.fontColor} />;
  const caption = (
    <MarkedText icon={arrow} numberOfLines={2} style={[cellStyles.caption, { color: theme.placeholderColor }]}>
      {txt}
    </MarkedText>
  );

  const content = (
    <>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[cellStyles.value, { color }]}>
        {placeholder ?? amountText(amount)}
      </Text>
      {isShowDownArrow ? (
        <Touchable onPress={onPressDownArrow} style={styles.opener}>
          {caption}
        </Touchable>
      ) : (
        caption
      )}
      {!disableBorder && <View style={[cellStyles.divider, styles.after]} />}
    </>
  );

  // A button that is disabled would pass for one with all that it holds.
  if (!isPressable || !onPress) return <View style={cellStyles.cell}>{content}</View>;
  return (
    <Touchable onPress={onPress} style={cellStyles.cell}>
      {content}
    </Touchable>
  );
}

const { fontSizes } = typography;
/** The cells of the amounts block share their measures. */
export const cellStyles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', justifyContent: 'flex-start', paddingHorizontal: Matrics.ms(4) },
  // The rupee sign would make its line higher than that of a percentage.
  value: { fontFamily: typography.fontFamily.GoogleSans.SemiBold, fontSize: fontSizes.fs14, lineHeight: Matrics.ms(20) },
  caption: { textAlign: 'center', fontSize: fontSizes.fs11 },
  divider: { position: 'absolute', top: 0, bottom: 0, width: StyleSheet.hairlineWidth, backgroundColor: COLORS.GRAY },
});
const styles = StyleSheet.create({
  // Its room to press is taken back, so that the captions of a row stand side by side.
  opener: { padding: Matrics.ms(8), margin: -Matrics.ms(8) },
  after: { right: 0 },
});
