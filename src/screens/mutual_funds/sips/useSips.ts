import { useMemo } from 'react';
import { rowsOf } from '../../../core/store/fields';
import type { SIPReportRow } from '../../../core/api/families/reportRecords';
import type { Id } from '../../../core/api/endpoint';
import { currentState } from '../../../core/store/current';
import { useSelector } from '../../../core/store/hooks';
import { useLookUp } from '../../../core/store/useLookUp';
import { siteId } from '../../../session/selectors';
import { home } from '../../../state/home/slice';
import { totalAmount } from './sipMembers';

export type SipDetailsParams = {
  /** Whose SIPs to ask for, several joined by commas; else those of the selected members. */
  ClientId?: Id;
  /** One row for each member, in place of one for each SIP. */
  showListOfMembers?: boolean;
  /** SIPs that are known already. */
  sipDetailsList?: SIPReportRow[];
};

const sipQuery = (ClientId: Id) => ({
  AmcId: null,
  CategoryId: null,
  ClientId,
  FilterBy: 'SIP',
  FilterType: 1,
  FromDate: null,
  FundId: null,
  GroupBy: 'folio',
  Mode: 'currentlyrunning',
  ProductId: null,
  ProductOwnerId: null,
  RegistrarId: null,
  SiteId: siteId(currentState()),
  SiteMemberId: null,
  SubCategoryId: null,
  ToDate: null,
  Type: 0,
});

/** The SIPs that run, with what they come to. Absent until they are known; `trouble` tells why they are not. */
export function useSips(given: SipDetailsParams | undefined) {
  const members = useSelector(({ Auth }) => Auth.selectedMembers);
  const known = given?.sipDetailsList ?? [];
  const isAsked = known.length === 0 && (!given || given.ClientId != null);
  const { answer, ...wait } = useLookUp(
    isAsked ? home.getSIPDetailsListRequest({ params: sipQuery(given?.ClientId ?? members.join()) }) : undefined,
  );
  const sips = useMemo(() => {
    if (!isAsked) return { rows: known, total: totalAmount(known) };
    return answer && { rows: rowsOf(answer.SIPDetailList), total: answer.SIPDetailReportTotal?.Amount ?? 0 };
  }, [answer]);
  return { sips, ...wait };
}
