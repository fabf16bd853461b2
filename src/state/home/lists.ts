import type { TypeWiseRow } from '../../core/api/families/portfolioRecords';

/** A sorted copy, the largest first. What has no number comes last. */
export const byNumber = <Row>(rows: readonly Row[] | null | undefined, number: (row: Row) => number | null | undefined) =>
  [...(rows ?? [])].sort((a, b) => (number(b) ?? -Infinity) - (number(a) ?? -Infinity) || 0);

/** The largest share first, each row with its place in the list and no more than the named fields. */
export const numbered =
  <Field extends keyof TypeWiseRow>(...fields: Field[]) =>
  (rows: readonly TypeWiseRow[] | null | undefined) =>
    byNumber(rows, ({ Allocation }) => Allocation).map((row, at) => {
      const named = Object.fromEntries(fields.map(field => [field, row[field]])) as Pick<TypeWiseRow, Field>;
      return { id: at + 1, ...named };
    });

export const withValue = ({ CurrentValue, Allocation }: Pick<TypeWiseRow, 'CurrentValue' | 'Allocation'>) =>
  Number(CurrentValue) > 0 && Number(Allocation) > 0;
