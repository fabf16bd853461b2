/*
 * Merges the answer tables of all areas into one and lists the beginnings of the paths that need
 * no token. If two tables held the same path, the one spread later would win, so the order of the
 * spreads matters. A new area takes effect only once it is spread in here.
 */
import { picture, type Answers } from '../ask.ts';
import { account } from './account.ts';
import { accountOpening } from './accountOpening.ts';
import { clientProfile } from './clientProfile.ts';
import { content } from './content.ts';
import { corporateFD } from './corporateFD.ts';
import { orders } from './orders.ts';
import { payments } from './payments.ts';
import { portfolio } from './portfolio.ts';
import { products } from './products.ts';
import { reports } from './reports.ts';
import { research } from './research.ts';
import { statementImport } from './statementImport.ts';

/**
 * Each key is a path beginning, and picture gets just the last folder name of it.
 */
const pictures: Answers = {
  'Images/SiteLogo/': picture('SiteLogo'),
  'Images/AMC/': picture('AMC'),
  'Images/MFThemeFundLogo/': picture('MFThemeFundLogo'),
  'static/': picture('static'),
};

/** All answers; each file of this folder holds those of one area. */
export const answers: Answers = {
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
  ...pictures,
};

/** What needs no token. A stale one does no harm there. */
export const openPaths = [
  'Images/',
  'static/',
  'pages/',
  'INVAPIPAY/',
  'Api/Account/Login',
  'Api/Account/GetSiteLogoTheme',
  'Api/Account/ForgotPassword',
  'Api/Account/GetOTP',
  'Api/Account/VerifyOTP',
];
