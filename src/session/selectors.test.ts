import { expect, test } from 'vitest';
import { rootReducer, type RootState } from '../app/rootReducer';
import { clientIdOnView } from './selectors';
import { session } from './slice';

const { setSelectedMembers: select, setSelectedUserId: openPagesOf } = session;

test.each([
  ['of a family on view', [select([101, 102, 103])], 101],
  ['while a member’s pages are open', [select([101, 102, 103]), openPagesOf(102)], 102],
  ['and the same members are chosen again', [select([101, 102]), openPagesOf(102), select([101, 102])], 102],
  ['when the client has left them', [select([101, 102, 103]), openPagesOf(102), openPagesOf(undefined)], 101],
  ['of the only member selected', [select([101, 102, 103]), select([102])], 102],
  ['who is deselected again', [select([102]), openPagesOf(102), select([101, 103])], 101],
])('whose order it is: %s', (_, actions, clientId) => {
  const signedIn = session.loginSuccess({ loginUser: { UserId: 101 } } as never);
  expect(clientIdOnView([signedIn, ...actions].reduce(rootReducer, undefined) as RootState)).toBe(clientId);
});
