import { configureStore } from '@reduxjs/toolkit';
import { renderToStaticMarkup } from 'react-dom/server';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { CONST, IMAGES } from '../theme';
import { Colors } from '../theme/palettes';
import { ThemeContext } from '../theme/ThemeContext';
import { renderImageSiteWise, type ProductId } from './productIcon';
import * as fixed from './static';
import * as themed from './themed';

vi.mock('../theme/controls/Icon', () => ({ Icon: ({ source }: { source: string }) => <img src={source} alt="" /> }));

const { AIF, IE, INSURANCE, MARKET_LINK_DEB, NPS, SGB, STOCKS, STRUCTURE_BONDS, STRUCTURE_DEB } = CONST.PRODUCT_TYPES;

/** What the card of a product shows to a client of the site; without a site nobody is signed in. */
function cardIcon(ID: ProductId, { site, dark = false, colours }: { site?: number; dark?: boolean; colours?: object }) {
  const Auth = { loginData: site && { loginUser: { SiteId: site } }, appData: colours && [colours] };
  return renderToStaticMarkup(
    <Provider store={configureStore({ reducer: () => ({ Auth }) })}>
      <ThemeContext value={{ theme: Colors.light, dark, toggle: () => {} }}>{renderImageSiteWise({ ID })}</ThemeContext>
    </Provider>,
  );
}

const small = { width: 40, height: 40 };
const own = { primary: '#0089E3', secondary: '#F47b20' };

test.each([
  { on: 'site 3, light', card: cardIcon(AIF, { site: 3 }), shows: <fixed.AIF {...small} /> },
  { on: 'site 3, dark', card: cardIcon(AIF, { site: 3, dark: true }), shows: <fixed.SvgComponent {...small} /> },
  { on: 'site 3 has a bank for gold bonds', card: cardIcon(SGB, { site: 3 }), shows: <fixed.Bank {...small} /> },
  { on: 'site 3 without an icon', card: cardIcon(NPS, { site: 3 }), shows: <img src={IMAGES.BANK_BUILDING} alt="" /> },
  { on: 'site 4', card: cardIcon(STOCKS, { site: 4 }), shows: <img src={IMAGES.HALVERN_STOCK} alt="" /> },
  { on: 'site 4, dark', card: cardIcon(MARKET_LINK_DEB, { site: 4, dark: true }), shows: <img src={IMAGES.DEBANTURE} alt="" /> },
  { on: 'site 4, an id that nobody knows', card: cardIcon(99, { site: 4 }), shows: <img src={IMAGES.BANK_BUILDING} alt="" /> },
  { on: 'another site', card: cardIcon(IE, { site: 388 }), shows: <themed.IE_44 {...own} /> },
  { on: 'another site, dark', card: cardIcon(INSURANCE, { site: 388, dark: true }), shows: <themed.INSURANCE {...own} dark /> },
  { on: 'structured debentures', card: cardIcon(STRUCTURE_DEB, { site: 388 }), shows: <themed.MARKET_LINK_DEB_35 {...own} /> },
  { on: 'structured bonds', card: cardIcon(STRUCTURE_BONDS, { site: 388 }), shows: <themed.OTHER {...own} /> },
  { on: 'an id as text', card: cardIcon('1', { site: 388 }), shows: <themed.OTHER {...own} /> },
  { on: 'nobody signed in', card: cardIcon(STOCKS, {}), shows: <themed.STOCKS_2 {...own} /> },
  {
    on: 'the colours of the site',
    card: cardIcon(STOCKS, { site: 388, colours: { primaryColor: '#102030', secondaryColor: '#405060' } }),
    shows: <themed.STOCKS_2 primary="#102030" secondary="#405060" />,
  },
])('$on', ({ card, shows }) => expect(card).toBe(renderToStaticMarkup(shows)));
