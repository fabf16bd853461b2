/*
 * Draws the form of one nominee and sends each edit to `useNominees` under the row's index;
 * nothing typed is kept here. Most edits are a plain merge through `change`, but some do more:
 * `setMinor` also resets the birth date and guardian, `changePinCode` may fill in state and city,
 * and leaving the allocation field calls `add`. Which fields appear depends on `is_minor` and the
 * exchange: the birth date for minors and at MF Utility, the guardian for minors only.
 */
import { StyleSheet, View } from 'react-native';
import { getIndianIDMaxLength } from '../../../core/utils/tables';
import { i18Key, useTranslation } from '../../../i18n';
import type { ExchangeRow, NameRow } from '../../../session/openingRecords';
import { IMAGES, Matrics, typography } from '../../../theme';
import type { FieldProps } from '../../../theme/controls/Field';
import { IconButton } from '../../../theme/controls/IconButton';
import { RadioButton } from '../../../theme/controls/RadioButton';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { DateInput } from '../DateInput';
import { StepChoice } from '../StepChoice';
import { StepInput } from '../StepInput';
import { Guardian } from './Guardian';
import { isMFU, type NomineeRow } from './nomineeRows';
import { numberedText, type NumberedText } from './numberedText';
import type { Nominees } from './useNominees';

type NomineeCardProps = {
  /**
   * Place of the row in `nominees.rows`, counted from zero. Updates use it as it is, while labels
   * show `index + 1`.
   */
  index: number;
  row: NomineeRow;
  /**
   * The whole result of the hook, from which the card takes the actions, the exchange and the
   * lists of states and countries.
   */
  nominees: Nominees;
  relationships: NameRow[];
  idTypes: ExchangeRow[];
  guardianRelations: ExchangeRow[];
};

const { RELATION } = i18Key.VALIDATIONS;
/**
 * The values are compared with `row.is_minor` by `===`, so that field must hold a real boolean or
 * neither button is selected; `nomineeRows` converts the stored value for this reason.
 */
const MINORITY = [
  [i18Key.YES, true],
  [i18Key.NO, false],
] as const;

/** All that the exchange wants to know of one nominee. */
export function NomineeCard({ index, row, nominees, relationships, idTypes, guardianRelations }: NomineeCardProps) {
  const { t } = useTranslation();
  const { theme } = useLook();
  // The parts come after the number: at index 1, `label(i18Key.NAME)` gives "Nominee 2 Name", and
  // `label()` alone gives "Nominee 2", as the delete button needs it.
  const label = (...parts: NumberedText) => numberedText(t, [i18Key.NOMINEE, '#', ...parts], index + 1);
  // Binds the index, so that the inputs and `Guardian` have to name only the fields that changed.
  const change = (part: Partial<NomineeRow>) => nominees.change(index, part);
  const input = (name: keyof NomineeRow, ...parts: NumberedText): FieldProps => ({
    label: label(...parts),
    isRequired: true,
    value: String(row[name] ?? ''),
    // Writes a string back whatever field is named, and the computed key is not checked against
    // the field's type, so use `input` only for fields that hold text.
    onChangeText: text => change({ [name]: text }),
  });

  // The first card has no delete button, and the form starts with at least one row, so the list
  // cannot become empty. The length limit of the ID number follows the chosen ID type. The
  // allocation drops whatever is not a digit, so "60%" is kept as "60".
  return (
    <View
      role="group"
      aria-label={`${t(i18Key.NOMINEE)} ${index + 1}`}
      style={[styles.card, { backgroundColor: theme.backgroundCard, borderColor: theme.borderColor }]}>
      {index > 0 && (
        <IconButton
          label={`Remove ${label()}`}
          source={IMAGES.DELETE}
          size={Matrics.ms(18)}
          onPress={() => nominees.remove(index)}
          style={styles.remove}
        />
      )}
      <StepInput {...input('nominee_name', i18Key.NAME)} autoCapitalize="words" />
      <View style={styles.minority}>
        <Text style={[styles.caption, { color: theme.fontColor }]}>{t(i18Key.NOMINEE_MINOR)}</Text>
        {MINORITY.map(([text, isMinor]) => (
          <RadioButton
            key={text}
            ButtonText={t(text)}
            isSelected={row.is_minor === isMinor}
            onPress={() => nominees.setMinor(index, isMinor)}
            radioButtonContainerStyle={styles.radio}
          />
        ))}
      </View>
      <StepChoice
        label={label(RELATION)}
        rows={relationships}
        chosen={row.nominee_relationship_id}
        onChoose={id => change({ nominee_relationship_id: id })}
      />
      {(row.is_minor || isMFU(nominees.exchange)) && <DateInput {...input('nominee_dob', i18Key.DOB)} />}
      {row.is_minor && (
        <Guardian number={index + 1} row={row} onChange={change} isAtMFU={isMFU(nominees.exchange)} relations={guardianRelations} />
      )}
      <StepChoice
        label={label(i18Key.ID_TYPE)}
        rows={idTypes}
        chosen={row.nominee_id_type}
        onChoose={id => change({ nominee_id_type: id })}
      />
      <StepInput
        {...input('nominee_id_number', i18Key.ID_NUMBER)}
        onChangeText={text => change({ nominee_id_number: text.toUpperCase() })}
        autoCapitalize="characters"
        autoCorrect={false}
        numberLength={getIndianIDMaxLength(row.nominee_id_type)}
      />
      <StepInput {...input('nominee_email', i18Key.EMAIL)} keyboardType="email-address" autoCapitalize="none" />
      <StepInput {...input('nominee_mobile', i18Key.MOBILE_NUMBER)} keyboardType="number-pad" numberLength={10} />
      <StepInput {...input('nominee_add_1', [i18Key.ADDRESS_LINE, 1])} />
      <StepInput {...input('nominee_add_2', [i18Key.ADDRESS_LINE, 2])} isRequired={false} />
      <StepInput {...input('nominee_add_3', [i18Key.ADDRESS_LINE, 3])} isRequired={false} />
      <StepInput
        {...input('nominee_pincode', i18Key.PINCODE)}
        onChangeText={text => nominees.changePinCode(index, text)}
        keyboardType="number-pad"
        numberLength={6}
      />
      <StepInput {...input('nominee_city', i18Key.CITY)} />
      <StepChoice
        label={label(i18Key.STATE)}
        rows={nominees.states}
        chosen={row.nominee_state_id}
        onChoose={id => change({ nominee_state_id: id })}
      />
      <StepChoice
        label={label(i18Key.COUNTRY)}
        rows={nominees.countries}
        chosen={row.nominee_country_id}
        onChoose={id => change({ nominee_country_id: id })}
      />
      <StepInput
        label={t(i18Key.ALLOCATION)}
        isRequired
        value={row.allocation}
        onChangeText={text => change({ allocation: text.replace(/\D/g, '') })}
        onBlur={nominees.add} // while there is a share left, there is another nominee to fill in
        keyboardType="number-pad"
        maxLength={3}
        blurOnSubmit
        returnKeyType="done"
      />
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
/**
 * `remove` is taken out of the flow, so the delete button lies over the card's corner without
 * moving the fields. The automatic margin of `caption` pushes the radio buttons to the far end of
 * their row.
 */
const styles = StyleSheet.create({
  card: { gap: Matrics.ms(16), padding: Matrics.ms(16), borderWidth: 1, borderRadius: Matrics.ms(12) },
  remove: { position: 'absolute', top: Matrics.ms(12), right: Matrics.ms(12), zIndex: 1 },
  minority: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(18) },
  caption: { flexShrink: 1, marginRight: 'auto', fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
  radio: { flexGrow: 0, flexBasis: 'auto' },
});
