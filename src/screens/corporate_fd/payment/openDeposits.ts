import type { Id } from '../../../core/api/endpoint';
import { currentState, dispatch } from '../../../core/store/current';
import { rowsOf } from '../../../core/store/fields';
import { remember, remembered } from '../../../core/utils/remembered';
import type { OpenDeposit } from '../../../state/home/openDeposits';
import { home } from '../../../state/home/slice';

/** What is left of an application when its client's session has ended: no more than its number. */
type Rest = Pick<OpenDeposit, 'clientId' | 'since'> & {
  details?: undefined;
  payment: Pick<OpenDeposit['payment'], 'transactionNO' | 'orderId'>;
};

const KEY = 'deposits_applied_for';
/** Milliseconds that an application can wait for its payment. */
export const DAY = 24 * 60 * 60 * 1000;

const restOfLastDay = async () => (await remembered<Rest>(KEY)).filter(({ since }) => Date.now() - since < DAY);

/** A client's applications of whose payment he doesn't know yet how it ended. */
export async function openDepositsOf(clientId: Id): Promise<(OpenDeposit | Rest)[]> {
  const open = rowsOf(currentState().Home.openDeposits);
  const known = open.map(({ payment }) => payment.transactionNO);
  const others = (await restOfLastDay()).filter(({ payment }) => !known.includes(payment.transactionNO));
  return [...others, ...open].filter(one => one.clientId === clientId);
}

export async function keepDeposit(deposit: OpenDeposit) {
  const {
    clientId,
    since,
    payment: { transactionNO, orderId },
  } = deposit;
  dispatch(home.openDeposit(deposit));
  await remember(KEY, [...(await restOfLastDay()), { clientId, since, payment: { transactionNO, orderId } }]);
}

export async function closeDeposit(transactionNO: Id) {
  dispatch(home.closeDeposit(transactionNO));
  await remember(
    KEY,
    (await restOfLastDay()).filter(({ payment }) => payment.transactionNO !== transactionNO),
  );
}
