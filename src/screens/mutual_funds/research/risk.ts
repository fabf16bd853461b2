import { riskMeterNameList } from '../../../core/utils/tables';

/** A fund's risk as the riskometer tells it. Levels beyond its end count as the end; 0 is none, like no level at all. */
export function riskOf(meter: unknown) {
  const level = Math.min(riskMeterNameList.length, Math.trunc(Number(meter ?? 0)));
  return level >= 1 ? { level, name: riskMeterNameList[level - 1].name } : undefined;
}
