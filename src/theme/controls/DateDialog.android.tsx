import DateTimePicker from '@react-native-community/datetimepicker';
import type { DateDialogProps } from './DateCard';

/** Android shows a dialog of its own. */
export const DateDialog = ({ start, earliest, latest, onConfirm, onCancel }: DateDialogProps) => (
  <DateTimePicker
    mode="date"
    value={start}
    minimumDate={earliest}
    maximumDate={latest}
    onValueChange={(_event, chosen) => onConfirm(chosen)}
    onDismiss={onCancel}
  />
);
