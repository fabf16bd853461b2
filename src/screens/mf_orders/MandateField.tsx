import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { Matrics, typography } from '../../theme';
import { CustomButton } from '../../theme/controls/CustomButton';
import { DropdownField } from '../../theme/controls/DropdownField';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';
import type { useMandates } from './useMandates';

type MandateFieldProps = Pick<
  ReturnType<typeof useMandates>,
  'mandates' | 'mandateId' | 'chooseMandate' | 'addMandate' | 'loading' | 'retry'
> & {
  /** What the mandate will pay, where there is one. */
  note: string;
};

/** The mandate that debits the client's bank account, or the way to his first one. */
export function MandateField({ mandates, mandateId, chooseMandate, addMandate, loading, retry, note }: MandateFieldProps) {
  const { theme, brand } = useLook();
  const { t } = useTranslation();
  return (
    <View style={styles.field}>
      {!loading && !retry && mandates.length === 0 && (
        <CustomButton
          label={t(i18Key.ADD_MANDATE)}
          onPress={addMandate}
          customStyle={[styles.add, { backgroundColor: brand }]}
          labelStyles={styles.text}
        />
      )}
      <DropdownField
        label={t(i18Key.MANDATE)}
        lines={2}
        placeholder={t(i18Key.SELECT_MENDATE_PLACEHOLDER)}
        dropdownData={mandates}
        selectedValue={mandateId}
        onSelecteValue={chooseMandate}
      />
      {mandates.length > 0 && <Text style={[styles.text, { color: theme.mandateLabel }]}>{note}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: Matrics.ms(8) },
  add: { alignSelf: 'flex-end', width: 'auto', height: Matrics.ms(32), paddingHorizontal: Matrics.ms(10), borderRadius: Matrics.ms(8) },
  text: { fontSize: typography.fontSizes.fs11 },
});
