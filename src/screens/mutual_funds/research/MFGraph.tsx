/*
 * Passes ready-made points to `LineChart` in its bare form. The line follows `value`, while the
 * tip shows the `date` and `dataPointText` of the point touched, found by its index in `data`.
 */
import { formatValue } from '../../../core/utils/numbers';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics } from '../../../theme';
import { LineChart } from '../../../theme/charts/LineChart';
import { useLook } from '../../../theme/useLook';

/**
 * "% Return" is put behind `dataPointText`, so that text should bring no percent sign of its own.
 */
type MFGraphProps = { data: readonly { value: number; date: string; dataPointText: string }[]; width: number; color: string };

/** A fund's return as a bare line, which tells its values when it is touched. */
export function MFGraph({ data, width, color }: MFGraphProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  return (
    <LineChart
      bare
      label={t(i18Key.TRAILING_RETURNS)}
      width={width}
      height={Matrics.ms(200)}
      colors={{ tip: theme.backgroundColor, tipText: theme.fontColor }}
      labels={data.map(({ date }) => date)}
      inset={5}
      series={[{ values: data.map(({ value }) => value), color }]}
      tip={point => [{ text: data[point].date }, { text: `${formatValue(data[point].dataPointText)}% Return` }]}
    />
  );
}
