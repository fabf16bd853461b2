import { registerScreens } from '../core/navigation/preload';
import { screen } from '../core/navigation/screen';
import { coreRoutes } from '../core/screens/routes';
import { accountOpeningRoutes } from '../screens/account_opening/routes';
import { calculatorRoutes } from '../screens/calculators/routes';
import { corporateFDRoutes } from '../screens/corporate_fd/routes';
import { dashboardRoutes } from '../screens/dashboard/routes';
import { discoverRoutes, type DiscoverTab } from '../screens/discover/routes';
import { holdingDetailRoutes } from '../screens/holding_details/routes';
import { holdingRoutes } from '../screens/holdings/routes';
import { knowledgeCentreRoutes } from '../screens/knowledge_centre/routes';
import { mfOrderRoutes } from '../screens/mf_orders/routes';
import { multiFolioRoutes } from '../screens/multi_folio/routes';
import { mutualFundRoutes } from '../screens/mutual_funds/routes';
import { profileRoutes, type ProfileTab } from '../screens/profile/routes';
import { stockResearchRoutes } from '../screens/stock_research/routes';
import { sessionRoutes } from '../session/routes';

/** Every route of the stack. Each area exports its own; the order carries no meaning. */
export const STACK_SCREENS = {
  Dashboard: screen(async () => (await import('./MyTabs')).MyTabs),
  ...sessionRoutes,
  ...dashboardRoutes,
  ...holdingRoutes,
  ...holdingDetailRoutes,
  ...mutualFundRoutes,
  ...mfOrderRoutes,
  ...discoverRoutes,
  ...accountOpeningRoutes,
  ...profileRoutes,
  ...corporateFDRoutes,
  ...knowledgeCentreRoutes,
  ...calculatorRoutes,
  ...stockResearchRoutes,
  ...multiFolioRoutes,
  ...coreRoutes,
};

/** The tabs are routes, too. */
type Pages = typeof STACK_SCREENS & { Discover: typeof DiscoverTab; Profile: typeof ProfileTab };
type ParamsIn<Props> = Props extends { route: infer Route extends { params?: unknown } } ? Route['params'] : undefined;
type ParamsOf<Page> = Page extends (props: infer Props) => any ? ParamsIn<Props> : never;

/** What each page is opened with: the `route` that it takes says so. */
type RouteParams = { [Name in keyof Pages]: ParamsOf<Pages[Name]> };

type Known<Name extends keyof RouteParams> = Name;
/**
 * Nothing in the app leads to these pages, nor to what they alone open. They work, and stay. Whoever gives one a way in takes
 * it off this list. The files that nothing imports stay, too, such as those in `screens/stock_research/research`.
 */
type WithoutWayIn = Known<
  | 'PhoneNo'
  | 'Requirements'
  | 'Address'
  | 'Document'
  | 'WebView'
  | 'Search'
  | 'FamilyAccount'
  | 'AddMember'
  | 'EditMember'
  | 'JointAccount'
  | 'UploadRiskProfile'
  | 'RedeemDetails'
  | 'SwitchDetails'
  | 'StockInvest'
  | 'StockOrderDetails'
  | 'AddBankAccount'
  | 'OTP'
  | 'WhyCorporateFD'
  | 'FDTransactions'
  | 'PMSTransactionDetails'
>;

/** Where the navigator looks for them: whoever opens a page takes them from `core/navigation`, not from here. */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends Omit<RouteParams, WithoutWayIn> {}
  }
}

registerScreens(STACK_SCREENS);
