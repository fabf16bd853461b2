/*
 * Lets the client choose between a SIP without an end and one that is counted or dated. It shows
 * the figures of `term` but sends every edit as a part of `plan`, which the parent merges and
 * works out again. Where the mandate caps an endless SIP, the box is shown unticked and the capped
 * figures stand in the fields.
 */
import { StyleSheet, View } from 'react-native';
import { Validator } from '../../../core/utils/Validator';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, Matrics, typography } from '../../../theme';
import { CheckBox } from '../../../theme/controls/CheckBox';
import { MyInput } from '../../../theme/controls/MyInput';
import { News } from '../../../theme/controls/News';
import { useLook } from '../../../theme/useLook';
import { DateField } from './DateField';
import { isDaily } from './frequencyRules';
import type { Plan, Term } from './term';

type TermFieldsProps = { plan: Plan; term: Term; mandateEnd?: string | null; onChange: (part: Partial<Plan>) => void };

/** How long a SIP runs: until it is cancelled, or for a number of instalments. */
export function TermFields({ plan, term, mandateEnd, onChange }: TermFieldsProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  // `plan.isEndless` stays true under a cap; only what is shown differs. A monthly SIP from 10
  // January 2028 with a mandate until 20 March 2033 shows 62 instalments and 10 March 2033 as its
  // end.
  const isEndless = plan.isEndless && !term.isCapped;
  const daily = isDaily(plan.frequency);

  // Under a cap a press on the box does nothing. Otherwise it also empties the number, so that no
  // old count comes back with the fields. Typing keeps digits only, "1a2" becoming "12", and sets
  // `isEndless` to false, which turns a capped plan into a counted one. A daily SIP's number can't
  // be edited, and the end opens only where `term.canPickEnd` allows it.
  return (
    <>
      <CheckBox
        label={t(i18Key.UNTIL_CANCEL)}
        isChecked={isEndless}
        onPress={() => term.isCapped || onChange({ isEndless: !isEndless, instalments: '' })}
      />
      {term.isCapped && (
        <News style={[styles.note, { color: theme.mandateLabel }]}>
          {`${t(i18Key.MANDATE_END_DATE)} ${Validator.momentFormat(mandateEnd)}. ${t(i18Key.SIP_AUTO_SET_MSG)}`}
        </News>
      )}
      {!isEndless && (
        <View style={styles.row}>
          <MyInput
            label={t(i18Key.NO_INSTALLMENTS)}
            placeholder={daily ? undefined : t(i18Key.ENTER_INSTALLMENT)}
            keyboardType="number-pad"
            editable={!daily}
            value={term.instalments}
            onChangeText={text => onChange({ instalments: text.replace(/\D/g, ''), isEndless: false })}
            customOrderAmtViewStyle={styles.half}
            customLabelStyles={styles.label}
            customViewStyles={styles.box}
            customInputStyles={styles.input}
          />
          <DateField
            label={t(i18Key.SIP_END_DATE)}
            date={term.end}
            from={term.first}
            disabled={!term.canPickEnd}
            onChange={end => onChange({ end })}
          />
        </View>
      )}
    </>
  );
}

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  note: { fontSize: fontSizes.fs11 },
  row: { flexDirection: 'row', gap: Matrics.ms(16) },
  // Like the date beside it.
  half: { flex: 1, marginTop: 0 },
  label: { width: '100%', marginBottom: Matrics.ms(5) },
  box: { width: '100%', height: Matrics.ms(29), borderBottomColor: COLORS.LIGHT_BLUE },
  input: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs12 },
});
