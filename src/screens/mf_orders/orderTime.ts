import dayjs from 'dayjs';

const SENT = /^(\d\d)\/(\d\d)\/(\d{4}) (\d\d):(\d\d) ([ap])m$/i;

/** When an order was placed: as the app sent it, "03/09/2026 04:15 pm", which phones can't read, or as the back end writes times. */
export function orderTime(text: string | null | undefined) {
  const [, month, day, year, hour, minute, half] = SENT.exec(text ?? '') ?? [];
  const hours = (Number(hour) % 12) + (half?.toLowerCase() === 'p' ? 12 : 0);
  const time = dayjs(year ? `${year}-${month}-${day}T${String(hours).padStart(2, '0')}:${minute}` : (text ?? null));
  return time.isValid() ? time.format('DD/MM/YYYY HH:mm A') : '';
}
