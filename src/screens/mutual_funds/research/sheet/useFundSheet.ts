import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { recordOf, rowsOf } from '../../../../core/store/fields';
import { useSelector } from '../../../../core/store/hooks';
import { joined } from '../../../../core/utils/texts';

/** What the research service answered: everything lies in `Data.Api`. */
const apiOf = <Api>(field: { Data?: { Api?: Api | null } | null } | string | null | undefined) => recordOf(field)?.Data?.Api;

/** What the store holds of a fund. Whoever shows the sheet has asked for it; a status is null while its answer is awaited. */
export function useFundSheet() {
  const held = useSelector(
    ({ Home, Invest }) => ({
      redemption: recordOf(Home.summaryData)?.SummaryDetails?.[0],
      returns: Home.isMfGraphDetail ? apiOf(Home.graphDetails)?.Raw : undefined,
      overview: apiOf(Home.fundOverViewData),
      managers: apiOf(Invest.fundManager)?.FMManagers?.Manager,
      allocation: apiOf(Home.assetAllocationData),
      portfolio: apiOf(Home.marketCapData),
      awaitsReturns: Home.isMfGraphDetail === null,
      awaitsOverview: Home.isFundOverView === null,
      awaitsAllocation: Home.isAssetAllocate === null || Home.isMarketCapitalization === null,
    }),
    shallowEqual,
  );
  const portfolio = held.portfolio ?? {};
  return {
    ...held,
    overview: held.overview ?? {},
    allocation: held.allocation ?? {},
    portfolio,
    returns: rowsOf(held.returns),
    managers: joined(
      rowsOf(held.managers).map(({ Name }) => Name),
      ', ',
    ),
    holdings: useLastFilled(rowsOf<TopHoldingRow>(portfolio.FHV2Holdings?.HoldingDetail)).slice(0, 10),
  };
}

export type TopHoldingRow = { Name: string; Weighting: number };

/** The list as it was before it was asked anew, until there is another one. */
function useLastFilled<Row>(rows: Row[]) {
  const [last, setLast] = useState(rows);
  if (rows.length && rows !== last) setLast(rows);
  return rows.length ? rows : last;
}
