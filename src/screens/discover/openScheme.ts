import type { RecommendedSchemeRow } from '../../core/api/families/research';
import { navigate } from '../../core/navigation/Navigation';

/** What the checkout is opened with: "cart" for the whole cart, else the one scheme. */
export type PurchaseParams = { from?: 'cart' | 'invest'; scheme?: RecommendedSchemeRow };

export const openScheme = ({ ScriptId }: RecommendedSchemeRow) => navigate('MfInvestDetails', { MfInfo: { value: ScriptId } });
export const investIn = (scheme: RecommendedSchemeRow) => navigate('Purchase', { from: 'invest', scheme });
