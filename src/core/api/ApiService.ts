import { account } from './families/account';
import { accountOpening } from './families/accountOpening';
import { clientProfile } from './families/clientProfile';
import { content } from './families/content';
import { corporateFD } from './families/corporateFD';
import { orders } from './families/orders';
import { payments } from './families/payments';
import { portfolio } from './families/portfolio';
import { products } from './families/products';
import { reports } from './families/reports';
import { research } from './families/research';
import { statementImport } from './families/statementImport';

/** One function for each call that the back end knows. Only the calls of the store use them. */
export const ApiService = {
  ...account,
  ...portfolio,
  ...reports,
  ...statementImport,
  ...clientProfile,
  ...products,
  ...research,
  ...orders,
  ...payments,
  ...accountOpening,
  ...corporateFD,
  ...content,
};
