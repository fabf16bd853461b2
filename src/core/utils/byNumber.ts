/** A sorted copy, the largest first. What has no number comes last. */
export const byNumber = <Row>(rows: readonly Row[] | null | undefined, number: (row: Row) => number | null | undefined) =>
  [...(rows ?? [])].sort((a, b) => (number(b) ?? -Infinity) - (number(a) ?? -Infinity) || 0);
