import type { Id } from '../../core/api/endpoint';
import type { GrandTotal, HoldingRow, PortfolioSummary, SummaryNode } from '../../core/api/families/portfolioRecords';

/** What a client holds of one product type. */
export type Held = { totals?: GrandTotal; holdings: HoldingRow[] };

const isSame = (some: Id | null | undefined, other: Id) => String(some) === String(other);

/** The totals of a product, spelt like those of a whole answer. */
const totalsOf = ({ NetPL, RGST, RGLT, URGST, URGLT, DividiendPayout, ...amounts }: SummaryNode): GrandTotal => ({
  ...amounts,
  NetPl: NetPL,
  RGST: RGST || 0,
  RGLT: RGLT || 0,
  URGST: URGST || 0,
  URGLT: URGLT || 0,
  DividiendPayout: DividiendPayout || 0,
});

/** As the dashboard's portfolio has it; nothing when that says nothing of the client. */
export function heldIn(portfolio: PortfolioSummary | undefined, clientId: Id, productType: Id): Held | undefined {
  const client = portfolio?.Result?.find(({ ClientId }) => isSame(ClientId, clientId));
  const product = client?.ChildData?.find(({ ProductTypeId }) => isSame(ProductTypeId, productType));
  return client && { totals: product && totalsOf(product), holdings: product?.ChildData ?? [] };
}
