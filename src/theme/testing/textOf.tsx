import { configureStore } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { Provider } from 'react-redux';
import { register } from '../../core/store/current';

export type State = { Auth?: object; Home?: object; Invest?: object };

/** What a client reads, with so much in the store. */
export function textOf(part: ReactNode, { Auth, Home, Invest }: State = {}) {
  const store = configureStore({ reducer: () => ({ Auth: { selectedMembers: [1], ...Auth }, Home: { ...Home }, Invest: { ...Invest } }) });
  register({ ...store, purge: async () => {} } as never);
  const markup = renderToStaticMarkup(<Provider store={store}>{part}</Provider>);
  return markup
    .replace(/<style.*?<\/style>/g, '')
    .replace(/<[^>]+>/g, ' ')
    .replace(/&#x27;/g, "'")
    .replace(/&amp;/g, '&')
    .replace(/\s+/g, ' ')
    .trim();
}
