import { expect, test } from 'vitest';
import { session } from '../session/slice';
import { home } from '../state/home/slice';
import { rootReducer } from './rootReducer';

test('nothing of the money of the last members is left for the next ones', () => {
  const actions = [
    session.setSelectedMembers([101, 102]),
    home.setDashboardAmounts({ MarketValue: 900 }),
    home.setProducts([{ ID: 1, ProductType: 'MF', CurrentValue: 900 }]),
    home.getPoliciesCountSuccess({ TotalPolicyCount: 3 } as never),
  ];
  const family = actions.reduce(rootReducer, undefined)!;
  expect(rootReducer(family, session.setSelectedMembers([101, 102])).Home).toEqual(family.Home);

  const { Home } = rootReducer(family, session.setSelectedMembers([102]));
  expect(Home).toMatchObject({ dashboardAmounts: undefined, clientPortfolio: null, BRBPdata: undefined, policyCount: null });
  expect(Home.products).toEqual([{ ID: 1, ProductType: 'MF' }]);
});
