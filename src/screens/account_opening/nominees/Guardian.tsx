/*
 * Draws the fields for the guardian of a nominee who is a minor: the name at any exchange, and the
 * relation, PAN and birth date only when `isAtMFU` is set. It holds no state: values are read from
 * `row`, and edits go up through `onChange` as a partial row. The fields shown match those that
 * `nomineeFault` checks for a minor, so the two have to change together.
 */
import { StyleSheet, View } from 'react-native';
import { getIndianIDMaxLength } from '../../../core/utils/tables';
import { i18Key, useTranslation } from '../../../i18n';
import type { ExchangeRow } from '../../../session/openingRecords';
import { Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { DateInput } from '../DateInput';
import { StepChoice } from '../StepChoice';
import { StepInput } from '../StepInput';
import type { NomineeRow } from './nomineeRows';
import { numberedText } from './numberedText';

type GuardianProps = {
  number: number;
  row: NomineeRow;
  /**
   * Takes only the fields that changed; `NomineeCard` passes its own `change`, which merges them
   * into the row.
   */
  onChange: (part: Partial<NomineeRow>) => void;
  isAtMFU: boolean;
  /**
   * `Nominee` asks for these only at MF Utility, which is also the only case in which they are
   * shown.
   */
  relations: ExchangeRow[];
};

/**
 * `nomineeFault` validates the guardian's PAN under the same ID type 1, so length limit and check
 * must stay alike.
 */
const PAN = 1;

/** Who acts for a nominee under age. */
export function Guardian({ number, row, onChange, isAtMFU, relations }: GuardianProps) {
  const { t } = useTranslation();
  const { theme } = useLook();
  // `number` already counts from one and goes in as it is: 2 with the key for the name gives
  // "Guardian 2 Name".
  const label = (key: string) => numberedText(t, [i18Key.GUARDIAN, '#', key], number);
  return (
    <View style={[styles.panel, { backgroundColor: theme.filterBlockBg }]}>
      <Text style={[styles.title, { color: theme.fontColor }]}>{t(i18Key.GUARDIAN_DETAILS)}</Text>
      <StepInput
        label={label(i18Key.NAME)}
        isRequired
        autoCapitalize="words"
        value={row.guardian_name}
        onChangeText={text => onChange({ guardian_name: text })}
      />
      {isAtMFU && (
        <>
          <StepChoice
            label={label(i18Key.VALIDATIONS.RELATION)}
            rows={relations}
            chosen={row.guardian_relation_id}
            onChoose={id => onChange({ guardian_relation_id: id })}
          />
          <StepInput
            label={label(i18Key.PAN)}
            isRequired
            autoCapitalize="characters"
            autoCorrect={false}
            numberLength={getIndianIDMaxLength(PAN)}
            value={row.guardian_pancard}
            onChangeText={text => onChange({ guardian_pancard: text.toUpperCase() })}
          />
          <DateInput label={label(i18Key.DOB)} value={row.guardian_dob} onChangeText={text => onChange({ guardian_dob: text })} />
        </>
      )}
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  panel: { gap: Matrics.ms(16), padding: Matrics.ms(14), borderRadius: Matrics.ms(10) },
  title: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs14 },
});
