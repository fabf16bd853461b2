import type { ComponentProps } from 'react';
import Svg, { Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { staticOutlines, type Layer } from './outlines';

const NAVY = '#283A97';
const ORANGE = '#F47B20';
const BLACK = '#000';
const WHITE = '#fff';

type Look = {
  main: string;
  /** A colour, or the name of the icon's own gradient: all icons of a screen share one set of names in the browser. */
  ground: string | { gradient: string };
  /** Free space above and below the square. */
  margin?: number;
};

/** Product icons in fixed colours. What the caller passes replaces the root's size, view box and fill. */
const icon = (layers: Layer[], { main, ground, margin = 0 }: Look) =>
  function StaticProductIcon(props: ComponentProps<typeof Svg>) {
    const height = 96 + 2 * margin;
    const gradient = typeof ground === 'object' ? ground.gradient : undefined;
    return (
      <Svg width={96} height={height} viewBox={`0 0 96 ${height}`} fill="none" {...props}>
        {gradient && (
          <Defs>
            <LinearGradient id={gradient} x1={48} y1={0} x2={48} y2={96} gradientUnits="userSpaceOnUse">
              <Stop offset={0} stopColor="#F5F6FF" />
              <Stop offset={1} stopColor="#FFF8F3" />
            </LinearGradient>
          </Defs>
        )}
        <G transform={margin ? `translate(0 ${margin})` : undefined}>
          <Rect width={96} height={96} rx={9} fill={gradient ? `url(#${gradient})` : (ground as string)} />
          {layers.map(({ d, accent }) => (
            <Path key={d} d={d} fillRule="evenodd" fill={accent ? ORANGE : main} />
          ))}
        </G>
      </Svg>
    );
  };

const light = (layers: Layer[], gradient: string) => icon(layers, { main: NAVY, ground: { gradient } });
const dark = (layers: Layer[]) => icon(layers, { main: WHITE, ground: BLACK });

export const MF = light(staticOutlines.MF, 'paint0_linear_287_20');
export const MFDark = dark(staticOutlines.MF);
export const Stock = light(staticOutlines.Stock, 'paint0_linear_287_7');
export const StockDark = icon(staticOutlines.Stock, { main: WHITE, ground: BLACK, margin: 0.5 });
export const FD = light(staticOutlines.FD, 'paint0_linear_287_37');
export const FDDark = dark(staticOutlines.FD);
export const PrivateEquity = light(staticOutlines.PrivateEquity, 'paint0_linear_287_108');
export const PrivateEquityDark = dark(staticOutlines.PrivateEquity);
export const AIF = light(staticOutlines.AIF, 'paint0_linear_287_121');
/** The dark `AIF`. */
export const SvgComponent = dark(staticOutlines.AIF);
export const PMS = light(staticOutlines.PMS, 'paint0_linear_287_46');
export const PMSDark = dark(staticOutlines.PMS);
export const GovBonds = light(staticOutlines.GovBonds, 'paint0_linear_287_134');
export const GovBondsDark = dark(staticOutlines.GovBonds);
export const NCD = light(staticOutlines.NCD, 'paint0_linear_287_154');
export const NCDDark = dark(staticOutlines.NCD);
export const SGB = light(staticOutlines.SGB, 'paint0_linear_287_61');
export const SGBDark = dark(staticOutlines.SGB);
export const MLD = light(staticOutlines.MLD, 'paint0_linear_287_90');
export const MLDDark = dark(staticOutlines.MLD);
export const Insurance = light(staticOutlines.Insurance, 'paint0_linear_287_173');
export const InsuranceDark = dark(staticOutlines.Insurance);
export const UE = icon(staticOutlines.UE, { main: NAVY, ground: '#F6F6FD' });
export const UEDark = dark(staticOutlines.UE);
/** The same in both looks. */
export const Bank = icon(staticOutlines.Bank, { main: NAVY, ground: BLACK });
export const BankDark = Bank;
