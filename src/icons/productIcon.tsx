import { use, type ComponentType } from 'react';
import { useSelector } from '../core/store/hooks';
import { siteId, siteRecord } from '../session/selectors';
import { COLORS, CONST, IMAGES, Matrics } from '../theme';
import { Icon } from '../theme/controls/Icon';
import { ThemeContext } from '../theme/ThemeContext';
import * as fixed from './static';
import * as themed from './themed';

const TYPE = CONST.PRODUCT_TYPES;
/** Ids match exactly: the number 1, not the text "1". */
export type ProductId = number | string;

const SITE_WITH_FIXED_ICONS = 3;
const SITE_WITH_PICTURES = 4;

const fixedIcons = new Map<ProductId, [light: typeof fixed.MF, dark: typeof fixed.MF]>([
  [TYPE.MUTUAL_FUND, [fixed.MF, fixed.MFDark]],
  [TYPE.STOCKS, [fixed.Stock, fixed.StockDark]],
  [TYPE.PMS, [fixed.PMS, fixed.PMSDark]],
  [TYPE.FD, [fixed.FD, fixed.FDDark]],
  [TYPE.AIF, [fixed.AIF, fixed.SvgComponent]],
  [TYPE.PRIVATE_EQUITY, [fixed.PrivateEquity, fixed.PrivateEquityDark]],
  [TYPE.UNLISTED_EQUITY, [fixed.UE, fixed.UEDark]],
  [TYPE.NCD, [fixed.NCD, fixed.NCDDark]],
  [TYPE.GOVERNMENT_BONDS, [fixed.GovBonds, fixed.GovBondsDark]],
  [TYPE.CORPORATE_BONDS, [fixed.GovBonds, fixed.GovBondsDark]],
  [TYPE.MARKET_LINK_DEB, [fixed.MLD, fixed.MLDDark]],
  [TYPE.SGB, [fixed.Bank, fixed.BankDark]], // this site calls the product "Bank"
  [TYPE.INSURANCE, [fixed.Insurance, fixed.InsuranceDark]],
]);

const pictures = new Map<ProductId, number>([
  [TYPE.MUTUAL_FUND, IMAGES.MUTUAL_FUND_ICON_4],
  [TYPE.STOCKS, IMAGES.HALVERN_STOCK],
  [TYPE.PMS, IMAGES.PMS_4],
  [TYPE.FD, IMAGES.FD_4],
  [TYPE.AIF, IMAGES.AIF_4],
  [TYPE.NPS, IMAGES.NPS_4],
  [TYPE.PRIVATE_EQUITY, IMAGES.PRIVATE_EQUITY],
  [TYPE.UNLISTED_EQUITY, IMAGES.UNLISTED_EQUITY_4],
  [TYPE.NCD, IMAGES.NCD],
  [TYPE.GOVERNMENT_BONDS, IMAGES.GOV_BONDS],
  [TYPE.CORPORATE_BONDS, IMAGES.BONDS_4],
  [TYPE.MARKET_LINK_DEB, IMAGES.DEBANTURE],
  [TYPE.P2P, IMAGES.P2P],
  [TYPE.STRUCTURE_DEB, IMAGES.DEBANTURE],
  [TYPE.IE, IMAGES.EQUITIES],
  [TYPE.SGB, IMAGES.SGB_4],
  [TYPE.INSURANCE, IMAGES.INSURANCE_4],
]);

const themedIcons = new Map<ProductId, ComponentType<themed.ThemedProductIcon>>([
  [TYPE.MUTUAL_FUND, themed.MF_1],
  [TYPE.STOCKS, themed.STOCKS_2],
  [TYPE.PMS, themed.PMS_4],
  [TYPE.FD, themed.FD_5],
  [TYPE.AIF, themed.AIF_7],
  [TYPE.NPS, themed.NPS_8],
  [TYPE.PRIVATE_EQUITY, themed.PRIVATE_EQUITY_9],
  [TYPE.UNLISTED_EQUITY, themed.UNLISTED_EQUITY_14],
  [TYPE.NCD, themed.NCD_21],
  [TYPE.GOVERNMENT_BONDS, themed.GOVERNMENT_BONDS_33],
  [TYPE.CORPORATE_BONDS, themed.CORPORATE_BONDS_34],
  [TYPE.MARKET_LINK_DEB, themed.MARKET_LINK_DEB_35],
  [TYPE.P2P, themed.P2P_38],
  [TYPE.STRUCTURE_DEB, themed.MARKET_LINK_DEB_35],
  [TYPE.IE, themed.IE_44],
  [TYPE.SGB, themed.SGB_45],
  [TYPE.INSURANCE, themed.INSURANCE],
]);

const Picture = ({ source }: { source: number }) => <Icon source={source} size={Matrics.ms(32)} />;

/** The product's icon in fixed colours, or the bank building. */
export function getMenuImageForRusken(id: ProductId, dark: boolean) {
  const FixedIcon = fixedIcons.get(id)?.[dark ? 1 : 0];
  return FixedIcon ? <FixedIcon width={40} height={40} /> : <Picture source={IMAGES.BANK_BUILDING} />;
}

export const getImageForSorvane = (id: ProductId): number => pictures.get(id) ?? IMAGES.BANK_BUILDING;

/** The product's icon in the site's colours. */
export function renderProductSvgIcon(id: ProductId, colours: Pick<themed.ThemedProductIcon, 'primary' | 'secondary' | 'dark'>) {
  const ThemedIcon = themedIcons.get(id) ?? themed.OTHER;
  return <ThemedIcon {...colours} />;
}

function ProductIcon({ id }: { id: ProductId }) {
  const { dark } = use(ThemeContext);
  const site = useSelector(siteId);
  const primary = useSelector(state => siteRecord(state)?.primaryColor) || COLORS.PRIMARY;
  const secondary = useSelector(state => siteRecord(state)?.secondaryColor) || COLORS.SECONDARY;

  if (site === SITE_WITH_FIXED_ICONS) return getMenuImageForRusken(id, dark);
  if (site === SITE_WITH_PICTURES) return <Picture source={getImageForSorvane(id)} />;
  return renderProductSvgIcon(id, { dark, primary, secondary });
}

/** The icon on a product's card, as the signed-in client's site wants it. */
export const renderImageSiteWise = ({ ID }: { ID: ProductId }) => <ProductIcon id={ID} />;
