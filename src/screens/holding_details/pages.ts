import { i18Key } from '../../i18n';
import { PRODUCTS, type Product, type ProductRoute } from '../holdings/products';
import type { FigureLayout } from './FiguresCard';

export type HoldingPage = {
  product: Product;
  figures: FigureLayout;
  /** It is traded on an exchange: a sale today has its price and its taxes. */
  isTraded?: true;
  /** What the details call the product; without it they tell of a fund or an account. */
  productLabel?: string;
  /** The back end's number for products that a manager runs, of whom it knows more. */
  offlineAssetType?: 2 | 3;
  /** The holding's risk and category stand under its name. */
  hasChips?: true;
  hasNoDayChange?: true;
  hasNoValuationDate?: true;
};

/** The page of one holding of each product type, by its route. */
export const HOLDING_PAGES = {
  StockDetails: { product: PRODUCTS.Stocks, figures: 'share', isTraded: true },
  PEDetails: { product: PRODUCTS.PE, figures: 'share', productLabel: i18Key.EQUITY_NAME },
  IEDetails: { product: PRODUCTS.IE, figures: 'share', productLabel: i18Key.EQUITY_NAME, hasNoValuationDate: true },
  UEDetails: { product: PRODUCTS.UE, figures: 'share', productLabel: i18Key.EQUITY_NAME },

  FDDetails: { product: PRODUCTS.FD, figures: 'interest', productLabel: i18Key.PRDUCT_NAME, hasNoDayChange: true },
  BondDetails: { product: PRODUCTS.CorporateBonds, figures: 'interest', productLabel: i18Key.CB_NAME, hasNoDayChange: true },
  SGBDetails: { product: PRODUCTS.SGB, figures: 'interest', productLabel: i18Key.SGB_NAME, hasNoDayChange: true },
  GSecsDetails: { product: PRODUCTS.GSecs, figures: 'interest', productLabel: i18Key.GSEC_NAME, hasNoDayChange: true },

  MLDDetails: { product: PRODUCTS.MLD, figures: 'fund' },
  StructureMLDDetails: { product: PRODUCTS.StructureMLD, figures: 'fund' },
  NPSDetails: { product: PRODUCTS.NPS, figures: 'fund' },
  PMSDetails: { product: PRODUCTS.PMS, figures: 'fund', offlineAssetType: 2, hasChips: true },
  AIFDetails: { product: PRODUCTS.AIF, figures: 'fund', offlineAssetType: 3 },
  GovBondsDetails: { product: PRODUCTS.GovernmentBonds, figures: 'fund', hasChips: true },
  NCDDetails: { product: PRODUCTS.NCD, figures: 'fund', hasChips: true, hasNoDayChange: true },
  P2PDetails: { product: PRODUCTS.P2P, figures: 'fund', hasChips: true },
} satisfies Record<(typeof PRODUCTS)[ProductRoute]['details'], HoldingPage>;

export type HoldingRoute = keyof typeof HOLDING_PAGES;
