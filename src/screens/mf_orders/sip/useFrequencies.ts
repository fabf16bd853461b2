import type { Id } from '../../../core/api/endpoint';
import { rowsOf } from '../../../core/store/fields';
import { useLookUp } from '../../../core/store/useLookUp';
import { EXCHANGE_IDS } from '../../../core/utils/status';
import { invest } from '../../../state/invest/slice';
import { daysIn, frequencyOptions } from '../frequencies';
import { isDaily } from './frequencyRules';

/** How often an exchange takes a scheme's instalments, and on which days of the month; `chosen` names a frequency. */
export function useFrequencies(productId: Id | null | undefined, exchangeId: Id | undefined, chosen: string) {
  const rows = useLookUp(productId && exchangeId ? invest.getFrequencieRequest({ productId, exchangeId, type: 'SIP' }) : undefined);
  const frequencies = frequencyOptions(rowsOf(rows.answer), exchangeId);
  const frequency = frequencies.find(({ SIP_FREQUENCY }) => SIP_FREQUENCY === chosen);

  // NSE names the days of each frequency in a list of their own. A daily one has none.
  const isOnNse = exchangeId === EXCHANGE_IDS.NSE;
  const days = useLookUp(
    productId && frequency && isOnNse && !isDaily(chosen)
      ? invest.getNSESIPDatesRequest({ ProductId: productId, Frequency: chosen })
      : undefined,
  );
  const sipDays = daysIn(isOnNse ? days.answer?.Dates : frequency?.SIP_DATES);

  return {
    frequencies,
    frequency,
    sipDays: isDaily(chosen) ? [] : sipDays,
    loading: rows.loading || days.loading,
    retry: rows.retry ?? days.retry,
  };
}
