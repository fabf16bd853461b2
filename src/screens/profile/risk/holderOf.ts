import type { Id } from '../../../core/api/endpoint';
import type { FamilyMember } from '../../../core/api/families/portfolioRecords';
import { isNamesake } from '../../../core/utils/withLabels';

/**
 * Whose a risk profile is. The list of a single member is his; else the row has a name alone, and of two members of
 * the same name nobody knows which one it means.
 */
export function holderOf({ CLIENTNAME }: { CLIENTNAME?: string }, family: readonly FamilyMember[], chosen: Id): Id | undefined {
  if (family.some(({ ID }) => ID === chosen)) return chosen;
  const namesakes = family.filter(member => CLIENTNAME && isNamesake(member.CLIENTNAME, CLIENTNAME));
  return namesakes.length === 1 ? namesakes[0].ID : undefined;
}
