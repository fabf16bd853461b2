import { isList } from '../../../core/store/success';

/** Least and greatest amounts, and the steps between them, whatever the list calls them. */
const LIMIT = /minimum|maximum|multipl/i;

/** Limits come as texts, too. "0.00" is none, and the forms could not tell: here they become numbers. */
export const limitsAsNumbers = <Row extends object>(rows: Row[]): Row[] => (isList(rows) ? rows.map(withNumbers) : rows);

const withNumbers = <Row extends object>(row: Row) =>
  Object.fromEntries(Object.entries(row).map(([name, value]) => [name, LIMIT.test(name) && value && !isNaN(value) ? Number(value) : value])) as Row;
