/*
 * Draws the card on a fund's make-up, from asset classes through company sizes to sectors. The
 * charts and the size breakdown give way to a placeholder while data are awaited. The sectors
 * stand outside that switch and appear as soon as the portfolio yields any. Sizes go through one
 * list that feeds both the bar and the rows under it, which keeps their colours and order alike.
 */
import { StyleSheet } from 'react-native';
import { i18Key, useTranslation } from '../../../../i18n';
import { COLORS, typography } from '../../../../theme';
import { useChartColors } from '../../../../theme/charts/useChartColors';
import { Text } from '../../../../theme/controls/Text';
import { useLook } from '../../../../theme/useLook';
import { Awaited, SheetCard } from '../../../holding_details/SheetCard';
import { StackedProgressBar } from '../StackedProgressBar';
import { Piecharts, type AssetAllocation } from './Piecharts';
import { RenderCapsView } from './RenderCapsView';
import { RenderSectorWeight } from './RenderSectorWeight';
import { sectorWeights } from './sectors';

/**
 * `portfolio` is read column by column without a check, so the caller must pass an empty record,
 * not null, when there is none.
 */
type AllocationProps = { allocation: AssetAllocation; portfolio: Record<string, any>; waiting: boolean };

/** What the fund is invested in: by asset class, by the size of the companies, and by sector. */
export function Allocation({ allocation, portfolio, waiting }: AllocationProps) {
  const { t } = useTranslation();
  const colors = useChartColors();
  // Each size has a fixed place in the palette, so its colour does not depend on which others are
  // known. The bar counts a missing share as 0, while the row below gets the value as it came.
  const caps = [
    { label: i18Key.GIANT_CAP, value: portfolio.MCBRPMarketCapGiantLongRescaled, color: COLORS.RED_COLOR },
    { label: i18Key.LARGE_CAP, value: portfolio.MCBRPMarketCapLargeLongRescaled, color: colors[3] },
    { label: i18Key.MID_CAP, value: portfolio.MCBRPMarketCapMidLongRescaled, color: colors[1] },
    { label: i18Key.SMALL_CAP, value: portfolio.MCBRPMarketCapSmallLongRescaled, color: colors[4] },
    { label: i18Key.MICRO_CAP, value: portfolio.MCBRPMarketCapMicroLongRescaled, color: colors[8] },
  ];
  // An empty result hides the heading too, so no title stands over nothing.
  const sectors = sectorWeights(portfolio);

  return (
    <SheetCard title={t(i18Key.FUND_OVERVIEW)}>
      {waiting ? (
        <Awaited />
      ) : (
        <>
          <Piecharts {...allocation} />
          <Heading text={t(i18Key.SIZE_BREAKUP)} />
          <StackedProgressBar data={caps.map(({ value, color }) => ({ flex: Number(value ?? 0), color }))} />
          {caps.map(({ label, value, color }) => (
            <RenderCapsView key={label} label={t(label)} fillColor={color} value={value} />
          ))}
        </>
      )}
      {sectors.length > 0 && <Heading text={t(i18Key.SECTOR_WEIGHTAGE)} />}
      {sectors.map(({ label, value }) => (
        <RenderSectorWeight key={label} label={t(label)} value={value} />
      ))}
    </SheetCard>
  );
}

function Heading({ text }: { text: string }) {
  const { theme } = useLook();
  return (
    <Text role="heading" style={[styles.heading, { color: theme.investmentTitle }]}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({ heading: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs13 } });
