/** Only the type: what the store is made of is known to the app, which stands on top of the screens. */
export type { RootState } from '../../app/rootReducer';
