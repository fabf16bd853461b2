/** First, middle and last name. Whatever follows the middle name belongs to the last one. */
export function splitName(name: string | null | undefined): [first: string, middle: string, last: string] {
  const [first, ...rest] = (name ?? '').trim().split(' ');
  return rest.length > 1 ? [first, rest[0], rest.slice(1).join(' ')] : [first, '', rest[0] ?? ''];
}
