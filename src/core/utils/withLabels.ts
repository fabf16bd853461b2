import type { FamilyMember } from '../api/families/portfolioRecords';
import { joined } from './texts';

/** The members of a family under names that tell them apart: where several bear the same, each has his client code with it. */
export const withLabels = <Member extends Pick<FamilyMember, 'ID' | 'CLIENTNAME' | 'CLIENTCODE'>>(family: readonly Member[]) =>
  family.map(member => {
    const { ID, CLIENTNAME, CLIENTCODE } = member;
    const hasNamesake = family.some(other => other.ID !== ID && other.CLIENTNAME === CLIENTNAME);
    return { ...member, label: joined([CLIENTNAME, hasNamesake && CLIENTCODE && `(${CLIENTCODE})`]) };
  });
