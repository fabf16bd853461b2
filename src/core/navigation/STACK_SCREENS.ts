import { calculatorRoutes } from '../../screens/calculators/routes';
import { dashboardRoutes } from '../../screens/dashboard/routes';
import { discoverRoutes } from '../../screens/discover/routes';
import { holdingDetailRoutes } from '../../screens/holding_details/routes';
import { holdingRoutes } from '../../screens/holdings/routes';
import { knowledgeCentreRoutes } from '../../screens/knowledge_centre/routes';
import { mfOrderRoutes } from '../../screens/mf_orders/routes';
import { mutualFundRoutes } from '../../screens/mutual_funds/routes';
import { profileRoutes } from '../../screens/profile/routes';
import { sessionRoutes } from '../../session/routes';
import { coreRoutes } from '../screens/routes';
import { screen } from './screen';
import { unbuilt } from './unbuilt';

/** Every route of the stack. Each area exports its own; the order carries no meaning. */
export const STACK_SCREENS = {
  Dashboard: screen(async () => (await import('./MyTabs')).MyTabs),
  ...sessionRoutes,
  // Dashboard
  ...dashboardRoutes,
  // Holdings lists
  ...holdingRoutes,
  // Holding details
  ...holdingDetailRoutes,
  // Mutual funds
  ...mutualFundRoutes,
  // Mutual fund orders and payment
  ...mfOrderRoutes,
  // Discover
  ...discoverRoutes,
  // Account opening
  ...unbuilt(
    'Requirements', 'PanDetails', 'AddPanCard', 'BasicInfo', 'Address', 'BankAccount', 'Fatca', 'Nominee', 'Document', 'AccountReady',
    'Congratulation', 'Signature', 'Terms',
  ),
  // Profile
  ...profileRoutes,
  // Corporate deposits
  ...unbuilt('WhyCorporateFD', 'InvestCFD', 'OTP', 'CFDPaymentScreen'),
  // Knowledge centre
  ...knowledgeCentreRoutes,
  // Calculators
  ...calculatorRoutes,
  // Stock research and search
  ...unbuilt('Search', 'StockInvest', 'BuyStock', 'AddBankAccount'),
  // Several folios at once
  ...unbuilt('RedeemDetails', 'SwitchDetails'),
  // The app's own pages
  ...coreRoutes,
};

export type RouteName = keyof typeof STACK_SCREENS;
