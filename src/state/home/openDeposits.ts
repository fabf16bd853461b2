import type { PayloadAction } from '@reduxjs/toolkit';
import type { Id } from '../../core/api/endpoint';
import { rowsOf } from '../../core/store/fields';

/** An application that the issuer has taken, and whose payment has not ended yet as far as the client knows. */
export type OpenDeposit = {
  /** The investor. */
  clientId: Id;
  /** What was applied for. */
  details: string;
  /** When it was taken, in milliseconds. */
  since: number;
  payment: {
    /** The payment page's address. */
    uri: string;
    title: string;
    /** By which the issuer and the back end know the application. */
    transactionNO: Id;
    amount: number;
    orderId?: Id | null;
    /** Where the issuer writes to. */
    email?: string;
  };
};

/** The device keeps them: the system may end the app while its client pays in his bank's. There are none before the first one. */
export type OpenDeposits = { openDeposits?: OpenDeposit[] };

export const openDepositCases = {
  openDeposit(state: OpenDeposits, { payload }: PayloadAction<OpenDeposit>) {
    state.openDeposits = [...rowsOf(state.openDeposits), payload];
  },
  /** The client is told how its payment ended, or it has waited for too long. */
  closeDeposit(state: OpenDeposits, { payload }: PayloadAction<Id>) {
    state.openDeposits = rowsOf(state.openDeposits).filter(({ payment }) => payment.transactionNO !== payload);
  },
};
