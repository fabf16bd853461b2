import { StyleSheet, View } from 'react-native';
import { useTranslation } from '../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../theme';
import { Icon } from '../../theme/controls/Icon';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';

type ChoosePaymentModeProps<Option extends string> = {
  label?: string;
  /** Each by the key of its name. */
  Options: readonly Option[];
  selectedPaymentOption?: Option;
  /** Also told of a press on the selected one. */
  handlePaymentOptionSelection: (option: Option) => void;
  /** Boxes in a row. */
  noOfOptions?: 2 | 3;
};

/** A grid of boxes, one of which is chosen: how to pay, or what to sell by. */
export function ChoosePaymentMode<Option extends string>(props: ChoosePaymentModeProps<Option>) {
  const { label = '', Options, selectedPaymentOption, handlePaymentOptionSelection, noOfOptions = 2 } = props;
  const { theme, dark, brand } = useLook();
  const { t } = useTranslation();
  return (
    <View role="radiogroup" aria-label={label}>
      {label !== '' && <Text style={[styles.title, { color: theme.mfInvestLabel }]}>{label}</Text>}
      <View style={styles.boxes}>
        {Options.map(option => {
          const isChosen = option === selectedPaymentOption;
          const color = dark ? COLORS.WHITE : isChosen ? brand : COLORS.GRAY_5;
          return (
            <Touchable
              key={option}
              role="radio"
              aria-checked={isChosen}
              activeOpacity={1}
              onPress={() => handlePaymentOptionSelection(option)}
              style={[styles.box, { width: noOfOptions === 3 ? '30%' : '47%', backgroundColor: theme.paymentBox }]}>
              <Text style={[styles.label, { color }]}>{t(option)}</Text>
              <Icon source={isChosen ? IMAGES.CHECKED : IMAGES.UN_CHECKED} size={Matrics.ms(16)} tint={dark ? COLORS.WHITE : brand} />
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  title: { marginBottom: Matrics.ms(10), fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
  boxes: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: Matrics.ms(10) },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Matrics.ms(6),
    minHeight: Matrics.ms(44),
    paddingHorizontal: Matrics.ms(12),
    borderRadius: Matrics.ms(8),
  },
  label: { flexShrink: 1, fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs12 },
});
