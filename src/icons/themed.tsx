import Svg, { Path, Rect } from 'react-native-svg';
import { overlayWhite } from '../core/utils/colours';
import { COLORS, Matrics } from '../theme';
import { themedOutlines, type Layer } from './outlines';

export type ThemedProductIcon = {
  size?: number;
  /** The main figure, and the tint of the ground. */
  primary?: string;
  secondary?: string;
  dark?: boolean;
};

/** Product icons in a site's colours, each named after its product type and that type's id. */
const themed = (layers: Layer[]) =>
  function ThemedIcon({ size = Matrics.ms(40), primary = '#1865D9', secondary = '#29D488', dark = false }: ThemedProductIcon) {
    const main = dark ? COLORS.WHITE : primary;
    return (
      <Svg width={size} height={size} viewBox="0 0 77 77">
        <Rect width={77} height={77} rx={5} fill={dark ? COLORS.BLACK : overlayWhite(primary, 0.92)} />
        {layers.map(({ d, accent }) => (
          <Path key={d} d={d} fillRule="evenodd" fill={accent ? secondary : main} />
        ))}
      </Svg>
    );
  };

export const MF_1 = themed(themedOutlines.MF_1);
export const STOCKS_2 = themed(themedOutlines.STOCKS_2);
export const PMS_4 = themed(themedOutlines.PMS_4);
export const FD_5 = themed(themedOutlines.FD_5);
export const AIF_7 = themed(themedOutlines.AIF_7);
export const NPS_8 = themed(themedOutlines.NPS_8);
export const PRIVATE_EQUITY_9 = themed(themedOutlines.PRIVATE_EQUITY_9);
export const UNLISTED_EQUITY_14 = themed(themedOutlines.UNLISTED_EQUITY_14);
export const NCD_21 = themed(themedOutlines.NCD_21);
export const GOVERNMENT_BONDS_33 = themed(themedOutlines.GOVERNMENT_BONDS_33);
export const CORPORATE_BONDS_34 = themed(themedOutlines.CORPORATE_BONDS_34);
export const MARKET_LINK_DEB_35 = themed(themedOutlines.MARKET_LINK_DEB_35);
export const P2P_38 = themed(themedOutlines.P2P_38);
export const IE_44 = themed(themedOutlines.IE_44);
export const SGB_45 = themed(themedOutlines.SGB_45);
export const INSURANCE = themed(themedOutlines.INSURANCE);
export const OTHER = themed(themedOutlines.OTHER);
