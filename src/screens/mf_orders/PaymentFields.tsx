import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { Matrics, typography } from '../../theme';
import { PlainInput } from '../../theme/controls/PlainInput';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';
import { BankField } from './BankField';
import { BankListItem } from './BankListItem';
import { ChoosePaymentMode } from './ChoosePaymentMode';
import { MandateField } from './MandateField';
import { needsPaymentDetail, needsUpiHandle, type PaymentMode } from './paymentModes';
import type { useBanks } from './useBanks';
import type { Form } from './useOrderFields';
import type { useMandates } from './useMandates';

type PaymentFieldsProps = {
  modes: readonly PaymentMode[];
  mode: PaymentMode;
  exchangeId?: number | null;
  form: Form;
  change: (part: Partial<Form>) => void;
  banks: ReturnType<typeof useBanks>;
  /** Absent when the form has the mandate already, for the instalments. */
  mandates?: ReturnType<typeof useMandates>;
};

/** How the order is paid now, and what the exchange wants to know for it. */
export function PaymentFields({ modes, mode, exchangeId, form, change, banks, mandates }: PaymentFieldsProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  return (
    <>
      <ChoosePaymentMode
        label={t(i18Key.CHOOSE_PAYMENT_MODE)}
        Options={modes}
        selectedPaymentOption={mode}
        handlePaymentOptionSelection={chosen => change({ mode: chosen })}
      />
      {mode === i18Key.MANDATE ? (
        <>
          {banks.banks.length > 0 && <BankField banks={banks.banks} bankId={banks.bankId} onChoose={banks.chooseBank} />}
          {mandates && <MandateField {...mandates} note={t(i18Key.MANDATE_MSG_2)} />}
        </>
      ) : (
        banks.banks.length > 0 && (
          <View role="radiogroup" aria-label={t(i18Key.CHOOSE_BANK)} style={styles.banks}>
            <Text style={[styles.title, { color: theme.mfInvestLabel }]}>{t(i18Key.CHOOSE_BANK)}</Text>
            {banks.banks.map(bank => (
              <BankListItem key={bank.ID} item={bank} isSelected={bank.ID === banks.bankId} onClickBank={() => banks.chooseBank(bank.ID)} />
            ))}
          </View>
        )
      )}
      {needsPaymentDetail(mode, exchangeId) && (
        <PlainInput
          label={t(i18Key.PAYMENT_DETAIL)}
          placeholder={t(i18Key.ENTER_PAYMENT_DETAIL)}
          value={form.paymentDetail}
          onChangeText={paymentDetail => change({ paymentDetail })}
        />
      )}
      {needsUpiHandle(mode, exchangeId) && (
        <PlainInput
          label={t(i18Key.UPI_HANDLE)}
          placeholder={t(i18Key.ENTER_UPI_DETAIL)}
          value={form.upiHandle}
          onChangeText={upiHandle => change({ upiHandle })}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  banks: { gap: Matrics.ms(10) },
  title: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs13 },
});
