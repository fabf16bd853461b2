import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { INTEREST_PAYOUT_OPTIONS, TENURE_OPTIONS } from '../../../core/utils/finance';
import { numberText } from '../../../core/utils/typedNumbers';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, CONST, Matrics, typography } from '../../../theme';
import { InputFrame } from '../../../theme/controls/InputFrame';
import { RupeeInput } from '../../../theme/controls/RupeeInput';
import { Text } from '../../../theme/controls/Text';
import type { TextInputHandle } from '../../../theme/controls/TextInput';
import { useLook } from '../../../theme/useLook';
import { ClientInfoChoice } from '../parts/ClientInfoChoice';
import { Flash } from '../parts/Flash';
import { HeaderText } from '../parts/HeaderText';
import { Chips } from './Chips';
import { amountFaults } from './depositSummary';
import { ToggleSwitch } from './ToggleSwitch';
import type { Deposit } from './useDeposit';

const AMOUNT = 'Investment Amount';
const TENURE = 'Select Your Tenure(Months)';
const PAYOUT = 'Select Your Interest Payout';
const TENURES = TENURE_OPTIONS.map(months => ({ label: months, value: months }));

type CorporateFDCalculatorProps = Pick<Deposit, 'choices' | 'change' | 'family' | 'member' | 'setMemberId'> & {
  /** How often the client was asked whom the deposit is for. */
  memberFlashes: number;
};

/** How much, for how long, how the interest is paid, and for whom. */
export function CorporateFDCalculator({ choices, change, family, member, setMemberId, memberFlashes }: CorporateFDCalculatorProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.calculator}>
      <HeaderText txt="Our Corporate FD Calculator" noMargin />
      <AmountField amount={choices.amount} onChange={amount => change({ amount })} />
      <View style={styles.switches}>
        <ToggleSwitch
          label={`${t(i18Key.SR_CITIZEN)} ?`}
          isOn={choices.isSeniorCitizen}
          onToggle={isSeniorCitizen => change({ isSeniorCitizen })}
        />
        <ToggleSwitch label={t(i18Key.WOMAN)} isOn={choices.isWomen} onToggle={isWomen => change({ isWomen })} />
      </View>
      {family.length > 1 && (
        <Flash count={memberFlashes}>
          <ClientInfoChoice
            label={t(i18Key.FAMILY_MEMBER)}
            isRequired
            dropdownData={family}
            valueField="ID"
            selectedValue={member?.ID}
            onSelecteValue={setMemberId}
          />
        </Flash>
      )}
      <View>
        <HeaderText SubSection txt={TENURE} />
        <Chips label={TENURE} options={TENURES} chosen={choices.tenure} onChoose={tenure => change({ tenure })} chipStyle={styles.tenure} />
      </View>
      <View>
        <HeaderText SubSection txt={PAYOUT} />
        <Chips
          label={PAYOUT}
          options={INTEREST_PAYOUT_OPTIONS}
          chosen={choices.payout.value}
          onChoose={value => change({ payout: INTEREST_PAYOUT_OPTIONS.find(option => option.value === value) })}
          chipStyle={styles.payout}
        />
      </View>
    </View>
  );
}

function AmountField({ amount, onChange }: { amount: number; onChange: (amount: number) => void }) {
  const { theme } = useLook();
  const input = useRef<TextInputHandle>(null);
  const [typed, setTyped] = useState(String(amount));
  const enter = (text: string) => {
    setTyped(text);
    onChange(Number(numberText(text)));
  };
  return (
    <View>
      <HeaderText SubSection txt={AMOUNT} />
      <InputFrame input={input} style={[styles.amount, { backgroundColor: theme.backgroundColor }]}>
        <Text style={[styles.rupee, { color: theme.fontColor }]}>{CONST.RUPEE}</Text>
        <RupeeInput ref={input} aria-label={AMOUNT} value={typed} onChangeText={enter} style={[styles.input, { color: theme.fontColor }]} />
      </InputFrame>
      {amountFaults(amount).map(fault => (
        <Text key={fault} style={styles.fault}>
          {fault}
        </Text>
      ))}
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  calculator: { gap: Matrics.ms(10) },
  amount: {
    flexDirection: 'row',
    alignItems: 'center',
    height: Matrics.ms(42),
    borderWidth: 1,
    borderColor: COLORS.FAINT_GRAY,
    borderRadius: Matrics.ms(8),
  },
  rupee: { width: Matrics.ms(42), textAlign: 'center', fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs16 },
  input: { flex: 1, height: '100%', fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs16 },
  fault: { marginTop: Matrics.ms(4), color: COLORS.RED_COLOR, fontSize: fontSizes.fs12 },
  switches: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  tenure: { width: Matrics.ms(40), height: Matrics.ms(40), borderRadius: Matrics.ms(20) },
  // Three in a row.
  payout: { flexBasis: '30%', flexGrow: 1, height: Matrics.ms(38), borderRadius: Matrics.ms(8) },
});
