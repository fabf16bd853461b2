import type { ClientGoalRow } from '../../core/api/families/orders';

/** The portfolio of an order until the client chooses another: wealth creation, or the only one. */
export const usualPortfolio = (portfolios: readonly ClientGoalRow[]) =>
  portfolios.find(({ IsWealthCreation }) => IsWealthCreation) ?? (portfolios.length === 1 ? portfolios[0] : undefined);
