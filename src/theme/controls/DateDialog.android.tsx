import DateTimePicker from '@react-native-community/datetimepicker';
import { useEffect, useRef, useState } from 'react';
import type { DateDialogProps } from './DateCard';

/** Android shows a dialog of its own. Whenever it gets other handlers, it goes back to the date it began with. */
export function DateDialog({ start, earliest, latest, ...answers }: DateDialogProps) {
  const current = useRef(answers);
  useEffect(() => void (current.current = answers));
  const [handlers] = useState(() => ({
    onValueChange: (_event: unknown, chosen: Date) => current.current.onConfirm(chosen),
    onDismiss: () => current.current.onCancel(),
  }));
  return <DateTimePicker mode="date" value={start} minimumDate={earliest} maximumDate={latest} {...handlers} />;
}
