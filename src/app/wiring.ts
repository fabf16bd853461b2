import type { Middleware } from '@reduxjs/toolkit';
import type { CallTable } from '../core/store/calls';
import { authCalls } from '../session/calls';
import { sessionEffects } from '../session/effects';
import { blacklistCalls } from '../state/blacklist/slice';
import { discoverCalls } from '../state/discover/slice';
import { homeCalls } from '../state/home/slice';
import { investCalls } from '../state/invest/slice';

export { restoreCredentials } from '../session/effects';

/** The calls of every slice. */
export const callTables: CallTable[] = [authCalls, homeCalls, investCalls, discoverCalls, blacklistCalls];
/** What actions do outside the state, in the same dispatch. */
export const effects: Middleware[] = [sessionEffects];
