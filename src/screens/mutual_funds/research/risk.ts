import { riskMeterNameList } from '../../../core/utils/tables';

/** A fund's risk as the riskometer tells it. Levels beyond its ends count as the end; without a level there is none. */
export function riskOf(meter: unknown) {
  const given = meter == null || meter === '' ? NaN : Number(meter);
  if (Number.isNaN(given)) return undefined;
  const level = Math.max(1, Math.min(riskMeterNameList.length, Math.trunc(given)));
  return { level, name: riskMeterNameList[level - 1].name };
}
