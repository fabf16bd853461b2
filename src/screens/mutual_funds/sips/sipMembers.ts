import type { SIPReportRow } from '../../../core/api/families/reportRecords';

export type SIPMemberGroup = { clientId: number; clientName: string; sipList: SIPReportRow[] };

/** The SIPs of each member, in the order of their client ids. */
export function sipMembers(rows: readonly SIPReportRow[]) {
  const members = new Map<number, SIPMemberGroup>();
  for (const row of rows) {
    const member = members.get(row.ClientId);
    if (member) member.sipList.push(row);
    else members.set(row.ClientId, { clientId: row.ClientId, clientName: row.Investor, sipList: [row] });
  }
  return [...members.values()].sort((a, b) => a.clientId - b.clientId);
}

/** From A to Z; a scheme without a name comes last. */
export const byScheme = (rows: readonly SIPReportRow[]) =>
  [...rows].sort((a, b) => {
    if (!a.Scheme || !b.Scheme) return Number(!a.Scheme) - Number(!b.Scheme);
    return a.Scheme.toLowerCase().localeCompare(b.Scheme.toLowerCase());
  });

/** Rupees. Adding leaves traces behind the paise, which would show. */
export const totalAmount = (rows: readonly SIPReportRow[]) => Math.round(rows.reduce((sum, { Amount }) => sum + Amount, 0) * 100) / 100;
