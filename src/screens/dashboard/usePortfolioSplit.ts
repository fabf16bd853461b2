import { useRef, useState } from 'react';
import type { Id } from '../../core/api/endpoint';
import type { GrandTotal, PortfolioSummaryQuery } from '../../core/api/families/portfolioRecords';
import { dispatch } from '../../core/store/current';
import { useSelector } from '../../core/store/hooks';
import { useNewerMoney } from '../../core/store/money';
import { dayText } from '../../core/utils/days';
import { BUSINESS_TYPES } from '../../core/utils/tables';
import { home } from '../../state/home/slice';
import { newTotals, together } from './figures';
import { about } from './requests';

/** What came through the distributor, or what is held elsewhere and only followed here. */
export type PortfolioCard = GrandTotal & { businessType: number };

type Half = { total?: GrandTotal | null; card?: PortfolioCard; asked: number };
const NONE: Half[] = [];

/** Nothing, unless both halves have a total. */
const wholeOf = (halves: Half[]) => (halves.every(({ total }) => total) ? together(halves.map(({ total }) => total)) : undefined);

/**
 * The two halves of the portfolio on view, or of one product type or member of it, asked when the sheet that shows them
 * opens.
 */
export function usePortfolioSplit(productType: Id = '', memberIds?: readonly Id[]) {
  const selected = useSelector(({ Auth }) => Auth.selectedMembers.join());
  const clientId = memberIds?.join() ?? selected;
  const [isVisible, setVisible] = useState(false);
  const [loading, setLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [found, setFound] = useState<{ clientId: string; halves: Half[] }>();
  const latest = useRef<PortfolioSummaryQuery>(undefined);
  const halves = found?.clientId === clientId ? found.halves : NONE;

  async function fetchPortfolioByBusinessType(businessType: number, query: PortfolioSummaryQuery): Promise<Half> {
    const answer = await dispatch(home.getClientPorfolioBussinessTypeRequest({ params: { ...query, businessType } }));
    if (!answer.ok) throw new Error(answer.message);
    const { GrandTotal, Result } = answer.value.data ?? {};
    return { total: GrandTotal, card: Result?.length ? { ...GrandTotal, businessType } : undefined, asked: answer.asked! };
  }

  /** The cards of the last opening stay until both halves are there, and when one of them fails. */
  async function load(tells = true) {
    const query = { clientId, siteId: about().siteId, productType, transDate: dayText() };
    latest.current = query;
    setLoading(true);
    setHasFailed(false);
    const answers = [BUSINESS_TYPES.OWN, BUSINESS_TYPES.HELD_AWAY].map(type => fetchPortfolioByBusinessType(type, query));
    const both = await Promise.all(answers).catch(() => undefined);
    if (latest.current !== query) return;
    setLoading(false);
    if (!both) return setHasFailed(true);
    setFound({ clientId, halves: both });
    if (tells) void newTotals({ clientId, productType, total: wholeOf(both) }, both[0].asked);
  }

  useNewerMoney(halves[0]?.asked, () => {
    setFound(undefined);
    if (isVisible) void load(false);
  });

  function open() {
    setVisible(true);
    void load();
  }

  return {
    isVisible,
    loading,
    retry: hasFailed ? () => void load() : undefined,
    list: halves.flatMap(({ card }) => card ?? []),
    open,
    close: () => setVisible(false),
  };
}
