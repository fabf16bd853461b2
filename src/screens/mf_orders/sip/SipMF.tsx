/*
 * Lays out the order page for a repeating purchase and keeps no state of its own. `useSip` turns
 * the route's parameters into the plan, the term worked out from it, the mandates and the payment,
 * and the fields here show those values. A change to frequency, start or term goes back through
 * `changePlan`, so the next render shows a term worked out afresh. Placing the order is handed to
 * `OrderPage` with the waits that it depends on.
 */
import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics } from '../../../theme';
import { CheckBox } from '../../../theme/controls/CheckBox';
import { DropdownField } from '../../../theme/controls/DropdownField';
import { AmountFields } from '../AmountFields';
import { MandateField } from '../MandateField';
import type { OrderRoute } from '../openOrder';
import { OrderPage } from '../OrderPage';
import { PaymentFields } from '../PaymentFields';
import { DateField } from './DateField';
import { isDaily } from './frequencyRules';
import { TermFields } from './TermFields';
import { useSip } from './useSip';

/** Starts a purchase of a scheme that repeats. */
export function SipMF({ route: { params } }: OrderRoute) {
  const { t } = useTranslation();
  const { order, frequency, plan, changePlan, term, mandates, payment, ...sip } = useSip(params);
  const { form, change } = order;

  // The frequency's name serves as both label and value, so the name picked goes into the plan as
  // it stands. A daily SIP has no day of the month, so that dropdown is left out for it. The start
  // shown is `term.first`, the plan's start cut to the beginning of its day. Payment fields appear
  // only while `payment` is set, that is when the first instalment is paid now on NSE.
  return (
    <OrderPage title={t(i18Key.SIP)} order={order} waits={sip.waits} onPlaceOrder={sip.onPlaceOrder}>
      <DropdownField
        label={t(i18Key.SELECT_FREQ)}
        placeholder={t(i18Key.SELECT_FREQUENCY_PLACEHOLDER)}
        dropdownData={sip.frequencies}
        labelField="SIP_FREQUENCY"
        valueField="SIP_FREQUENCY"
        selectedValue={frequency?.SIP_FREQUENCY}
        onSelecteValue={name => changePlan({ frequency: name })}
      />
      <AmountFields
        order={order}
        productRisk={frequency?.RiskId}
        label={t(i18Key.AMOUNT)}
        amount={sip.amount}
        setAmount={sip.setAmount}
        showRs
      />
      <View style={styles.row}>
        <DateField label={t(i18Key.SIP_START_DATE)} date={term.first} onChange={start => changePlan({ start })} />
        {!isDaily(plan.frequency) && (
          <DropdownField
            label={t(i18Key.SIP_DAY)}
            placeholder={t(i18Key.SELECT_SIP_DAY)}
            dropdownData={sip.sipDays.map(day => ({ day }))}
            labelField="day"
            valueField="day"
            selectedValue={sip.sipDay}
            onSelecteValue={sip.chooseDay}
            maxHeight={200}
            container={styles.half}
          />
        )}
      </View>
      <TermFields plan={plan} term={term} mandateEnd={mandates.mandate?.endDate} onChange={changePlan} />
      <MandateField {...mandates} note={t(i18Key.MANDATE_MSG_1)} />
      <CheckBox label={t(i18Key.PAY_FIRST_INSTALLMENT)} isChecked={sip.isFirstNow} onPress={sip.toggleFirst} />
      {payment && <PaymentFields {...payment} exchangeId={order.exchangeId} form={form} change={change} />}
    </OrderPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Matrics.ms(16) },
  half: { flex: 1 },
});
