import type { Id } from '../../../core/api/endpoint';
import { remember, remembered } from '../../../core/utils/remembered';
import type { CFDPaymentParams } from './paymentPage';

type Taken = Pick<CFDPaymentParams, 'transactionNO' | 'orderId'> & { clientId: Id; since: number };

const KEY = 'deposits_applied_for';
/** Milliseconds that an application can wait for its payment. */
export const DAY = 24 * 60 * 60 * 1000;

/** The applications of the last day whose clients don't know yet how the payment ended. */
export const takenDeposits = async () => (await remembered<Taken>(KEY)).filter(({ since }) => Date.now() - since < DAY);
export const noteTaken = async (one: Taken) => remember(KEY, [...(await takenDeposits()), one]);
export const forgetTaken = async (transactionNO: Id) => remember(KEY, (await takenDeposits()).filter(one => one.transactionNO !== transactionNO));
