/*
 * Holds the day picked in the inline calendar as a draft within the shared card. A change in the
 * calendar only updates the draft, OK passes it to `onConfirm`, and cancelling drops it.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { useLook } from '../useLook';
import { DateCard, type DateDialogProps } from './DateCard';

/** On iOS the system's calendar is a plain view and needs a frame. */
export function DateDialog({ start, earliest, latest, onConfirm, onCancel }: DateDialogProps) {
  const { theme, dark } = useLook();
  // `start` is read only at mounting. OK without a pick confirms `start` itself.
  const [date, setDate] = useState(start);

  return (
    <DateCard onConfirm={() => onConfirm(date)} onCancel={onCancel}>
      <DateTimePicker
        mode="date"
        display="inline"
        value={date}
        minimumDate={earliest}
        maximumDate={latest}
        textColor={theme.fontColor}
        themeVariant={dark ? 'dark' : 'light'}
        onValueChange={(_event, chosen) => setDate(chosen)}
      />
    </DateCard>
  );
}
