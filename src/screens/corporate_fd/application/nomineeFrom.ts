/*
 * Turns a row of the client's record into a nominee that the form can edit. A gender, relation or
 * date that can't be matched or read leaves its field undefined, and the nominee incomplete until
 * the client fills it in.
 */
import type { ClientNomineeRow } from '../../../core/api/families/corporateFD';
import { readDay } from '../../../core/utils/days';
import { textOf } from '../../../core/utils/texts';
import type { NameRow } from '../../../session/openingRecords';
import type { Nominee } from './application';

const TITLES = new Map([
  ['M', 'Mr.'],
  ['F', 'Mrs.'],
]);

/** A nominee on file, as the application asks for him. */
export const nomineeFrom = (row: ClientNomineeRow, relations: readonly NameRow[] = []): Nominee => ({
  recordedName: row.NomineeName,
  title: TITLES.get(row.Gender),
  firstName: row.NomineeFirstName?.trim(),
  middleName: row.NomineeMiddleName?.trim(),
  lastName: row.NomineeLastName?.trim(),
  relation: relations.find(({ ID }) => textOf(ID) === textOf(row.NomineeRelationId)),
  birthDate: readDay(row.DOB)?.toDate(),
});
