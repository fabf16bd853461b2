import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { clearLoginDataRequest, logoutRequest } from '../session/actions';
import { authSlice, INITIAL_STATE } from '../session/slice';
import { blacklistSlice } from '../state/blacklist/slice';
import { discoverSlice } from '../state/discover/slice';
import { homeSlice, withoutFigures } from '../state/home/slice';
import { investSlice } from '../state/invest/slice';

const slices = combineReducers({
  Auth: authSlice.reducer,
  Home: homeSlice.reducer,
  Invest: investSlice.reducer,
  Discover: discoverSlice.reducer,
  Blacklist: blacklistSlice.reducer,
});

export type RootState = ReturnType<typeof slices>;

/** A sign-out leaves nothing of the client: every slice starts anew before it sees the action. */
const beforeSlices = (state: RootState | undefined, action: UnknownAction) =>
  logoutRequest.match(action) || clearLoginDataRequest.match(action) ? ({ Auth: INITIAL_STATE } as RootState) : state;

export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  const next = slices(beforeSlices(state, action), action);
  const othersChosen = authSlice.actions.setSelectedMembers.match(action) && String(action.payload) !== String(state?.Auth.selectedMembers);
  return othersChosen ? { ...next, Home: withoutFigures(next.Home) } : next;
}
