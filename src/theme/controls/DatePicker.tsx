import { useState } from 'react';
import { DateDialog } from './DateDialog';

export type DatePickerProps = {
  isVisible?: boolean;
  /** Shown first; the current day when absent. */
  date?: Date;
  /** The earliest date that can be chosen. The two bounds are named the wrong way round, and all callers rely on it. */
  maximumDate?: Date;
  /** The latest date that can be chosen. */
  minimumDate?: Date;
  mode?: 'date';
  /** The caller hides the picker, here and in `onCancel`. */
  onConfirm?: (date: Date) => void;
  onCancel?: () => void;
};

/** Asks for a date, over the screen. */
export const DatePicker = ({ isVisible = false, ...rest }: DatePickerProps) => (isVisible ? <OpenPicker {...rest} /> : null);

function OpenPicker({ date, maximumDate, minimumDate, onConfirm, onCancel }: DatePickerProps) {
  // Kept from the moment of opening: callers pass a new "now" at each render, and the picker would jump back to it.
  const [start] = useState(() => date ?? new Date());
  return (
    <DateDialog
      start={start}
      earliest={maximumDate}
      latest={minimumDate}
      onConfirm={chosen => onConfirm?.(chosen)}
      onCancel={() => onCancel?.()}
    />
  );
}
