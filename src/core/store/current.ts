import type { UnknownAction } from '@reduxjs/toolkit';
import type { CallAction, Outcome } from './calls';
import type { RootState } from './RootState';

/**
 * The running store for code that is not a screen. It imports nothing: the store registers itself here, and so
 * the back-end client, the utilities and the slices can reach it without importing one another in a circle.
 */
type Running = {
  getState: () => RootState;
  dispatch: (action: UnknownAction) => unknown;
  purge: () => Promise<void>;
};

let running: Running | undefined;

export const register = (store: Running) => void (running = store);

const store = () => {
  if (!running) throw new Error('The store is not running yet');
  return running;
};

export const currentState = () => store().getState();
/** Dispatching a call's request gives a promise of its outcome. */
export const dispatch = ((action: UnknownAction) => store().dispatch(action)) as {
  <R>(request: CallAction<any, R>): Promise<Outcome<R>>;
  (action: UnknownAction): unknown;
};
/** Deletes what the device keeps of the state; the state in memory stays. */
export const purge = () => store().purge();
