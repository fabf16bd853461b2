import type { ClientNomineeRow } from '../../../core/api/families/corporateFD';
import type { NameRow } from '../../../session/openingRecords';
import type { Nominee } from './application';

const TITLES = new Map([['M', 'Mr.'], ['F', 'Mrs.']]);

/** Records hold days as "DD-MM-YYYY" too, which a program reads with the month first. */
const isoDay = (day: string | null | undefined) => day?.trim().replace(/^(\d\d)[-/](\d\d)[-/](\d{4}).*$/, '$3-$2-$1');

/** A nominee on file, as the application asks for him. */
export const nomineeFrom = (row: ClientNomineeRow, relations: readonly NameRow[] = []): Nominee => ({
  recordedName: row.NomineeName,
  title: TITLES.get(row.Gender),
  firstName: row.NomineeFirstName?.trim(),
  middleName: row.NomineeMiddleName?.trim(),
  lastName: row.NomineeLastName?.trim(),
  relation: relations.find(({ ID }) => ID === row.NomineeRelationId),
  birthDate: isoDay(row.DOB),
});
