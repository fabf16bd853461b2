/*
 * Shows the total, the tabs and the page of the selected segment, with a sheet for the breakdown
 * of a row. The selection drives the tabs, the slides and the drill-down alike. A pressed row goes
 * from its page to `open`, and the level that comes of it reaches the sheet as `first`. Until then
 * a veil may cover the page, while the tabs stay free.
 */
import { memo } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSelector } from '../../../core/store/hooks';
import type { AdsBannerRecord } from '../../../core/utils/knowledgeCentre';
import { useAmountText } from '../../../core/utils/useAmountText';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { placeholderOf } from '../placeholderOf';
import { DeepDiveList } from './DeepDiveList';
import { MyInvestmentBottomSheet } from './MyInvestmentBottomSheet';
import { MyInvestmentHeader } from './MyInvestmentHeader';
import { Slides } from './Slides';
import { useDrillDown } from './useDrillDown';
import { useSegments } from './useSegments';

type MyInvestmentProps = {
  bannerData?: AdsBannerRecord | null;
  /** Starts the statement import, for the banner. */
  onPressMFC?: () => void;
};

/** Everything that the family owns, grouped in several ways. */
export const MyInvestment = memo(function MyInvestment({ bannerData, onPressMFC }: MyInvestmentProps) {
  const { theme, dark, brand } = useLook();
  const { t } = useTranslation();
  const amountText = useAmountText();
  const amounts = useSelector(({ Home }) => Home.dashboardAmounts);
  // `selected` has to be one of the objects in `segments`: its place is found by identity, and a
  // copy would give -1.
  const { segments, selected, before, select } = useSegments();
  const { isOpen, first, isWaiting, open, close } = useDrillDown(selected.id);

  // The pages are numbered before they are filtered, because `current` counts among all segments.
  // Going from the second of four to the fourth keeps the pages 1 and 3, with 3 as the current
  // one; filtered first, they would be 0 and 1, and neither would match. At most the selected page
  // and the one in `before` are mounted, which spares the rows of the others.
  return (
    <View style={{ backgroundColor: theme.backgroundColor }}>
      <Text role="heading" style={[styles.title, { color: theme.investmentTitle }]}>
        {t(i18Key.MY_INVESTMENTS)}
      </Text>
      <Text style={[styles.total, { color: theme.amtTextStyles }]}>{placeholderOf(amounts) ?? amountText(amounts?.MarketValue)}</Text>
      <MyInvestmentHeader segments={segments} selectedSegment={selected} onSegmentChange={select} />
      <View>
        <Slides
          current={segments.indexOf(selected)}
          pages={segments
            .map((item, at) => ({
              key: item.id,
              at,
              content: <DeepDiveList item={item} bannerData={bannerData} onDeepDiveListItemPress={open} onPressMFC={onPressMFC} />,
            }))
            .filter(({ key }) => key === selected.id || key === before)}
        />
        {isWaiting && (
          <View style={[styles.veil, { backgroundColor: dark ? COLORS.OVERLAY_DARK_60 : COLORS.OVERLAY_LIGHT_60 }]}>
            <ActivityIndicator size="large" color={brand} />
          </View>
        )}
      </View>
      <MyInvestmentBottomSheet isOpen={isOpen} first={first} onRequestClose={close} />
    </View>
  );
});

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
/**
 * The veil fills the box around the slides and comes after them, so it lies on top. Its spinner
 * stands near the upper edge, as the middle of a long page may be out of sight.
 */
const styles = StyleSheet.create({
  title: { marginTop: Matrics.ms(15), marginHorizontal: Matrics.ms(15), fontFamily: GoogleSans.SemiBold, fontSize: fontSizes.fs16 },
  total: { marginTop: Matrics.ms(10), textAlign: 'center', fontFamily: GoogleSans.Bold, fontSize: fontSizes.fs20 },
  veil: { ...StyleSheet.absoluteFill, paddingTop: Matrics.ms(30) },
});
