/*
 * Works out what an amount paid into the fund monthly or at once would be worth today. Amount,
 * mode and years are the state; rate and result are derived from them on each render, so there is
 * nothing to keep in step. The mode picks a table of rates and the function that goes with it, and
 * the years pick the rate. Where no rate is found, both figures read "-".
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { calculateLumpsumValue, calculateSIPValue } from '../../../core/utils/finance';
import { formatValue } from '../../../core/utils/numbers';
import { numberText } from '../../../core/utils/typedNumbers';
import { CONST, Matrics, typography } from '../../../theme';
import { Chips } from '../../../theme/controls/Chips';
import { InputFrame } from '../../../theme/controls/InputFrame';
import { RupeeInput } from '../../../theme/controls/RupeeInput';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Text } from '../../../theme/controls/Text';
import type { TextInputHandle } from '../../../theme/controls/TextInput';
import { useLook } from '../../../theme/useLook';
import { DashedLine } from './DashedLine';
import type { FundSummary } from './fundResearch';
import { gainColor } from './gainColor';

/**
 * `as const` keeps the values as the literals 'sip' and 'lumpsum', which is what `setMode`
 * accepts.
 */
const MODES = [
  { value: 'sip', label: 'SIP' },
  { value: 'lumpsum', label: 'Lumpsum' },
] as const;

/** What an amount would have become in this fund, paid every month or at once. */
export function ReturnCalculator({ fund }: { fund: FundSummary }) {
  const { theme, accent } = useLook();
  const input = useRef<TextInputHandle>(null);
  // Kept as text, as the input field needs it; it becomes a number only for the calculation.
  const [amount, setAmount] = useState('100000');
  const [mode, setMode] = useState<'sip' | 'lumpsum'>('sip');
  const [years, setYears] = useState(1);
  // Object keys are texts, so they are turned back into numbers to match `years`. Rates under 1, 3
  // and 5 give the chips "1Y", "3Y" and "5Y". The years come from the SIP rates in both modes.
  const offered = Object.keys(fund.sipRates).map(Number);
  // A fund without SIP rates gets no calculator at all. This return has to stay below the hooks.
  if (!offered.length) return null;

  // Rates and function are chosen as a pair, so that a SIP rate cannot end up in the lumpsum
  // formula.
  const [rates, calculate] = mode === 'sip' ? [fund.sipRates, calculateSIPValue] : [fund.lumpsumRates, calculateLumpsumValue];
  const rate = rates[years];
  // Compared with `undefined` and not tested for truth, because a rate of 0 is a real rate and
  // must still give a result.
  const result = rate === undefined ? undefined : calculate(Number(numberText(amount)), rate, years);
  const plain = [styles.text, { color: theme.fontColor }];

  return (
    <SoftShadow style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
      <Text role="heading" style={[styles.title, { color: accent }]}>
        Return Calculator
      </Text>
      <InputFrame input={input} style={[styles.field, { borderColor: theme.overlay_dark_2 }]}>
        <Text style={plain}>{CONST.RUPEE}</Text>
        <RupeeInput
          ref={input}
          aria-label="Amount"
          value={amount}
          onChangeText={setAmount}
          keyboardType="number-pad"
          maxLength={15}
          style={[plain, styles.input]}
        />
      </InputFrame>
      <Chips label="Way to invest" options={MODES} selected={mode} onSelect={setMode} />
      <Text style={plain}>Over the past years Returns</Text>
      <Chips label="Years" options={offered.map(value => ({ value, label: `${value}Y` }))} selected={years} onSelect={setYears} />
      <DashedLine />
      <View style={styles.result}>
        <Text style={plain}>Invested Amount</Text>
        <Text style={[plain, styles.amount]}>{result ? `${CONST.RUPEE} ${formatValue(result.investmentAmount)}` : '-'}</Text>
      </View>
      <View style={styles.result}>
        <Text style={plain}>Value Today</Text>
        <Text style={[plain, styles.amount]}>
          {result ? `${CONST.RUPEE} ${formatValue(result.valueToday)} ` : '-'}
          {result && <Text style={[styles.amount, { color: gainColor(Number(result.percentage)) }]}>{`(${result.percentage}%)`}</Text>}
        </Text>
      </View>
    </SoftShadow>
  );
}

const { fontFamily, fontSizes } = typography;
/**
 * `amount` stands after `text` in the style lists and may shrink, so a long sum wraps to the right
 * instead of pushing its caption out.
 */
const styles = StyleSheet.create({
  card: { gap: Matrics.ms(12), padding: Matrics.ms(14) },
  title: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs16 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Matrics.ms(6),
    height: Matrics.ms(42),
    paddingHorizontal: Matrics.ms(12),
    borderWidth: 1,
    borderRadius: Matrics.ms(8),
  },
  input: { flex: 1, height: '100%' },
  text: { fontSize: fontSizes.fs13 },
  result: { flexDirection: 'row', justifyContent: 'space-between', gap: Matrics.ms(12) },
  amount: { flexShrink: 1, textAlign: 'right', fontFamily: fontFamily.GoogleSans.SemiBold, fontSize: fontSizes.fs13 },
});
