import type { Id } from '../../core/api/endpoint';
import type { InsertOrderSetBody } from '../../core/api/families/orderRecords';
import { Validator } from '../../core/utils/Validator';

type Choice = {
  accountId: Id;
  portfolioId?: Id | null;
  /** Why the client orders. */
  rationale: string;
};

/** The set that an order's lines go into. `user` places it, perhaps for another member. */
export const orderSet = ({ accountId, portfolioId, rationale }: Choice, user: Id): InsertOrderSetBody => ({
  ClientTradingID: accountId,
  Description: rationale,
  GoalAssignID: portfolioId ?? undefined,
  AddDate: Validator.currentDateTime(),
  AddUser: user,
});
