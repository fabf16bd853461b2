import type { ShownOrder } from './shownOrder';

/** Whether an order suits its client. `message` explains it, unless the client's risk profile covers the scheme's risk anyway. */
export function suitability({ ClientRiskId, ProductRiskId, Suitability, DisplayName, ProductRiskName, ClientRiskName }: ShownOrder) {
  if (ClientRiskId && ProductRiskId && ClientRiskId >= ProductRiskId) return { isSuitable: true };
  const verdict = Suitability ? 'matches' : 'does not matches';
  return {
    isSuitable: Boolean(Suitability),
    message: `Please note: ${DisplayName ?? ''}  ${ProductRiskName ?? '-'} risk score ${verdict} client's risk score: ${ClientRiskName ?? ''}`,
  };
}
