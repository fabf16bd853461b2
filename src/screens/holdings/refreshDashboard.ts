import type { PortfolioSummary } from '../../core/api/families/portfolioRecords';
import { currentState, dispatch } from '../../core/store/current';
import { recordOf } from '../../core/store/fields';
import { home } from '../../state/home/slice';
import { heldIn } from './heldIn';

/** The dashboard shows the same money. When a new answer has another amount, it loads anew, as after a push message. */
export function refreshDashboard(productType: number, clientIds: string, { GrandTotal }: PortfolioSummary) {
  const shown = recordOf(currentState().Home.clientPortfolio);
  if (!shown) return; // it is loading already
  const worth = clientIds.split(',').reduce((sum, id) => sum + (heldIn(shown, id, productType)?.totals?.CurrentValue || 0), 0);
  if (Math.abs(worth - (GrandTotal?.CurrentValue || 0)) >= 1) dispatch(home.setIsMfcNotifiaction(true));
}
