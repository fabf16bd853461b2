import { View } from 'react-native';
import { DropdownField, type DropdownFieldProps } from '../../theme/controls/DropdownField';
import { Fault } from './Fault';

type ChoiceProps<Row, Value extends keyof Row> = DropdownFieldProps<Row, Value> & {
  /** Said until something is chosen. */
  missing?: string;
};

/** A field that has to be filled in for a chosen folio; of the others it is disabled. */
export const Choice = <Row extends object, Value extends keyof Row = Extract<'value', keyof Row>>({
  missing,
  ...field
}: ChoiceProps<Row, Value>) => (
  <View>
    <DropdownField {...field} />
    <Fault text={field.disabled || field.selectedValue ? undefined : missing} />
  </View>
);
