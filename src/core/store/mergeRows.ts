import type { Id } from '../api/endpoint';

export type Numbered = { ID?: Id; OrderID?: Id };

/** All that a row tells, without its place in the answer, and without what may change. */
const textOf = (row: Numbered, changing: readonly PropertyKey[] = []) =>
  JSON.stringify(row, (name, value) => (name === '$id' || changing.includes(name) ? undefined : value));

/** A list that was asked anew. The rows that are as before stay the same ones: none is drawn again, or moves under the client's eyes. */
export function renewed<Row extends Numbered>(known: readonly Row[], rows: readonly Row[]) {
  const before = new Map(known.map(row => [textOf(row), row]));
  return rows.map(row => {
    const text = textOf(row);
    const same = before.get(text) ?? row;
    before.delete(text); // each stands in one place
    return same;
  });
}

/**
 * The known rows, and those of the next page. One that comes once more stays in its place, as it stands now: nothing above the reader
 * moves. It is known by all that can't change, not by its id alone: orders that repeat have ids of their own, and some rows have 0 in
 * its place. What several of them have in common tells nothing.
 */
export function continued<Row extends Numbered>(known: readonly Row[], page: readonly Row[], changing: readonly PropertyKey[]) {
  const nameOf = (row: Row) => (row.ID || row.OrderID ? textOf(row, changing) : undefined);
  const names = known.map(nameOf);
  const places = new Map(names.map((name, place) => [name, place]));
  const rows = [...known];
  for (const row of page) {
    const name = nameOf(row);
    const place = name === undefined ? undefined : places.get(name);
    if (place === undefined || names.indexOf(name) !== place) rows.push(row);
    else rows[place] = row;
    places.delete(name); // each stands in one place
  }
  return rows;
}
