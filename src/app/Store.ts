import { configureStore, type Middleware } from '@reduxjs/toolkit';
import { AppState } from 'react-native';
import { callWorkflows } from '../core/store/callWorkflows';
import { register } from '../core/store/current';
import { keepState } from '../core/store/persist';
import { rootReducer, type RootState } from './rootReducer';
import { callTables, effects, restoreCredentials } from './wiring';

const RESTORED = 'store/restored';

export const Store = configureStore({
  devTools: __DEV__, // they would show the credentials to the browser's extensions
  // Each slice that was kept replaces its initial value as a whole.
  reducer: (state: RootState | undefined, action: { type: string; payload?: unknown }) =>
    action.type === RESTORED ? { ...state!, ...(action.payload as Partial<RootState>) } : rootReducer(state, action),
  // Actions carry callbacks, and answers are large: neither is checked for being plain data.
  middleware: defaults =>
    defaults({ serializableCheck: false, immutableCheck: false, thunk: false }).prepend(
      callWorkflows(...callTables),
      ...(effects as Middleware[]),
    ),
});

const kept = keepState(() => Store.getState() as never);

async function restore() {
  const state = await kept.restore();
  const userIdPassword = await restoreCredentials(Boolean(state.Auth));
  if (state.Auth)
    Store.dispatch({ type: RESTORED, payload: { ...state, Auth: { ...state.Auth, ...(userIdPassword && { userIdPassword }) } } });
  kept.settled();
  Store.subscribe(kept.changed);
  // The system may end an app that is out of sight at any time.
  AppState.addEventListener('change', appState => void (appState === 'active' || Persistor.flush()));
}

export const Persistor = {
  /** Resolves when the state of the last run is back; no screen shows before. */
  restored: restore(),
  purge: kept.purge,
  /** Writes at once what has changed. */
  flush: kept.flush,
};

register({ getState: Store.getState, dispatch: Store.dispatch, purge: kept.purge });
