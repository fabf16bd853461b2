import type { TypeWiseRow } from '../../core/api/families/portfolioRecords';
import { byNumber } from '../../core/utils/byNumber';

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
