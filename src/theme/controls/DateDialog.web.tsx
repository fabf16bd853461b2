import dayjs from 'dayjs';
import { useEffect, useRef, useState } from 'react';
import { i18Key, useTranslation } from '../../i18n';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { DateCard, type DateDialogProps } from './DateCard';

const DAY = 'YYYY-MM-DD';
const day = (date?: Date) => date && dayjs(date).format(DAY);

/** The browser's own date input: it can be typed into, and opens the browser's calendar. */
export function DateDialog({ start, earliest, latest, onConfirm, onCancel }: DateDialogProps) {
  const { theme, dark, accent } = useLook();
  const { t } = useTranslation();
  const input = useRef<HTMLInputElement>(null);
  const [text, setText] = useState(day(start)!);
  // A date out of bounds can be typed, or be the one that the caller started with.
  const [min, max] = [day(earliest), day(latest)];
  const allowed = text !== '' && (!min || text >= min) && (!max || text <= max);

  const openCalendar = () => {
    try {
      input.current?.showPicker();
    } catch {
      // Not every browser has it, or allows it without a press: the input can be used as it is.
    }
  };
  useEffect(openCalendar, []);

  const confirm = () => {
    const [year, month, date] = text.split('-').map(Number);
    onConfirm(
      dayjs(start)
        .year(year)
        .month(month - 1)
        .date(date)
        .toDate(),
    );
  };

  return (
    <DateCard canConfirm={allowed} onConfirm={confirm} onCancel={onCancel}>
      <input
        ref={input}
        type="date"
        aria-label={t(i18Key.SELECT_DATE)}
        autoFocus
        value={text}
        min={min}
        max={max}
        onChange={event => setText(event.target.value)}
        onClick={openCalendar}
        onKeyDown={event => event.key === 'Enter' && allowed && confirm()}
        style={{
          boxSizing: 'border-box',
          width: '100%',
          padding: Matrics.ms(12),
          border: `1px solid ${theme.overlay_dark_2}`,
          borderRadius: Matrics.ms(8),
          outlineColor: accent,
          background: 'transparent',
          color: theme.fontColor,
          colorScheme: dark ? 'dark' : 'light',
          fontFamily: typography.fontFamily.GoogleSans.Medium,
          fontSize: typography.fontSizes.fs16,
        }}
      />
    </DateCard>
  );
}
