import type { FamilyMember } from '../api/families/portfolioRecords';
import { joined } from './texts';

/** A name as it is read: blanks at its ends, or two in a row, can't be seen. */
const asRead = (name: string | null | undefined) => (name ?? '').trim().replaceAll(/\s+/g, ' ');

/** Whether two names read the same. */
export const isNamesake = (name: string | null | undefined, other: string | null | undefined) =>
  asRead(name).toLowerCase() === asRead(other).toLowerCase();

/** The members of a family under names that tell them apart: where several bear the same, each has his client code with it. */
export const withLabels = <Member extends Pick<FamilyMember, 'ID' | 'CLIENTNAME' | 'CLIENTCODE'>>(family: readonly Member[]) =>
  family.map(member => {
    const { ID, CLIENTNAME, CLIENTCODE } = member;
    const name = asRead(CLIENTNAME);
    const code = family.some(other => other.ID !== ID && isNamesake(other.CLIENTNAME, name)) ? CLIENTCODE : undefined;
    return { ...member, name, code, label: joined([name, code && `(${code})`]) };
  });
