import { StyleSheet } from 'react-native';
import { COLORS, Matrics, typography } from '../../theme';
import { DropdownField } from '../../theme/controls/DropdownField';

/** The back end's lists have different names for their texts. */
type Row<Id> = { ID: Id } & ({ Name: string } | { Details: string } | { Country: string });

type StepChoiceProps<Id> = {
  label: string;
  rows: readonly Row<Id>[];
  /** "" while nothing is chosen. The client's record may hold as a text what is a number in the list. */
  chosen?: string | number | null;
  onChoose: (id: Id) => void;
  disabled?: boolean;
};

const textOf = (row: Row<unknown>) => ('Name' in row ? row.Name : 'Details' in row ? row.Details : row.Country);
const LIST_HEIGHT = 200;

/** A choice that looks like the fields around it. */
export function StepChoice<Id>({ label, rows, chosen, onChoose, disabled }: StepChoiceProps<Id>) {
  const choices = rows.map(row => ({ label: textOf(row), value: row.ID }));
  return (
    <DropdownField
      label={label}
      isRequired
      placeholder=""
      maxHeight={LIST_HEIGHT}
      dropdownData={choices}
      selectedValue={choices.find(({ value }) => String(value) === String(chosen))?.value}
      onSelecteValue={onChoose}
      disabled={disabled}
      container={disabled && styles.locked}
      customLabelStyles={styles.label}
      customDropdown={styles.box}
      customSelectedStyles={styles.text}
    />
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  locked: { opacity: 0.5 },
  label: { marginBottom: 0, fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
  box: { height: Matrics.s(45), borderBottomColor: COLORS.APPBORDERCOLOR, borderRadius: 0 },
  text: { fontSize: fontSizes.fs17 },
});
