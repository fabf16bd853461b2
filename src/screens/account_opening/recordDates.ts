/** "31/12/1990" as the client's record has it: "1990/12/31 00:00:00". */
export const recordDate = (day: string) => `${day.split('/').reverse().join('/')} 00:00:00`;

/** A date of the record as a client reads and types it; "" when there is none. */
export function typedDay(date: unknown) {
  const [, year, month, day] = /^(\d{4})\D(\d\d)\D(\d\d)/.exec(String(date ?? '')) ?? [];
  return year ? `${day}/${month}/${year}` : '';
}
