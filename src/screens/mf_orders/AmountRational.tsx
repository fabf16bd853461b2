import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { groupIndian, numberToWords } from '../../core/utils/numbers';
import { numberText } from '../../core/utils/typedNumbers';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, Matrics, typography } from '../../theme';
import { InputFrame } from '../../theme/controls/InputFrame';
import { PlainInput } from '../../theme/controls/PlainInput';
import { RupeeInput } from '../../theme/controls/RupeeInput';
import { SoftShadow } from '../../theme/controls/SoftShadow';
import { Text } from '../../theme/controls/Text';
import { TextInput, type TextInputHandle } from '../../theme/controls/TextInput';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';

/** The field is as wide as what stands in it, so that the rupee sign stays beside the amount. */
const DIGIT = Matrics.ms(15);
const FEWEST = 4;
/** Rupees that a press adds. */
const CHIPS = [500, 1000, 2000];

export type AmountRationalProps = {
  label: string;
  amount: string;
  setAmount: (text: string) => void;
  /** The amount is in rupees and stands there in words too. Else it counts units. */
  showRs?: boolean;
  isEditable?: boolean;
  showMoneyOption?: boolean;
  rational: string;
  setRational: (text: string) => void;
};

/** How much is ordered, and why. */
export function AmountRational(props: AmountRationalProps) {
  const { label, amount, setAmount, showRs = false, isEditable = true, showMoneyOption = false, rational, setRational } = props;
  const { theme, accent, brand } = useLook();
  const { t } = useTranslation();
  const input = useRef<TextInputHandle>(null);
  const rupees = Number(numberText(amount));
  const Input = showRs ? RupeeInput : TextInput;
  const letters = showRs ? groupIndian(amount) : amount;

  return (
    <SoftShadow style={[styles.card, { backgroundColor: theme.paymentBox }]}>
      <Text style={[styles.label, { color: theme.mfInvestLabel }]}>{label}</Text>
      <InputFrame input={input} disabled={!isEditable} style={styles.entry}>
        {showRs && <Text style={[styles.amount, { color: theme.fontColor }]}>{t(i18Key.RS)}</Text>}
        <Input
          ref={input}
          aria-label={label}
          value={amount}
          onChangeText={setAmount}
          editable={isEditable}
          keyboardType={showRs ? 'number-pad' : 'decimal-pad'}
          maxLength={12}
          style={[styles.amount, styles.input, { width: DIGIT * Math.max(letters.length, FEWEST), color: theme.fontColor }]}
        />
      </InputFrame>
      {showRs && amount !== '' && Number.isInteger(rupees) && (
        <Text style={[styles.words, { color: theme.fontColor }]}>{numberToWords(rupees)}</Text>
      )}
      {showMoneyOption && (
        <View style={styles.chips}>
          {CHIPS.map(more => (
            <Touchable
              key={more}
              onPress={() => setAmount(String(rupees + more))}
              style={[styles.chip, { backgroundColor: theme.backgroundColor, boxShadow: `0 0 4px ${brand}` }]}>
              <Text style={[styles.chipText, { color: accent }]}>{`+${t(i18Key.RS)}${more}`}</Text>
            </Touchable>
          ))}
        </View>
      )}
      <PlainInput label={t(i18Key.RATIONAL)} placeholder={t(i18Key.ENTER_RATIONAL)} value={rational} onChangeText={setRational} />
    </SoftShadow>
  );
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const styles = StyleSheet.create({
  card: { gap: Matrics.ms(12), padding: Matrics.ms(14), borderRadius: Matrics.ms(12) },
  label: { fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs13 },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Matrics.ms(4),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.GRAPH_1,
  },
  amount: { fontFamily: GoogleSans.Bold, fontSize: fontSizes.fs24 },
  input: { height: Matrics.ms(48) },
  words: { textAlign: 'center', textTransform: 'capitalize', fontFamily: GoogleSans.Bold, fontSize: fontSizes.fs12 },
  chips: { flexDirection: 'row', justifyContent: 'space-around' },
  chip: { paddingVertical: Matrics.ms(8), paddingHorizontal: Matrics.ms(14), borderRadius: Matrics.ms(8) },
  chipText: { fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs12 },
});
