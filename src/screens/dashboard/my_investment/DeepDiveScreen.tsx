/*
 * Draws one level of the breakdown: a bar with back and close, two headings, the column names and
 * the list of rows. It keeps no state. A pressed row goes out through `onOpen` and a new order
 * through `onSorted`, and the owner answers with other levels or changed `params`. The level
 * handed to the rows and the function that draws them are kept across a sort, so that sorting
 * moves rows without making them new.
 */
import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { useCallback, useEffect, useMemo, type EffectCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { rowKey } from '../../../core/utils/rowKey';
import { IMAGES, Matrics, typography } from '../../../theme';
import { AnimatedView, keyframes } from '../../../theme/controls/AnimatedView';
import { BackButton } from '../../../theme/controls/BackButton';
import { IconButton } from '../../../theme/controls/IconButton';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import type { DeepDiveParams, InvestmentRow } from './levels';
import { ListEmptyComponent } from './ListEmptyComponent';
import { ListSortingHeader } from './ListSortingHeader';
import { MyInvestmentListItem, ROW_HEIGHT } from './MyInvestmentListItem';

export type DeepDiveScreenProps = {
  params: DeepDiveParams;
  /** How deep the level lies; the segment's page is 0. */
  indexOfKeys: number;
  /** No further level covers it. */
  isSeen: boolean;
  /**
   * Goes on to the rows as it is, so it should be the same function from one drawing to the next:
   * a new one makes a new `renderItem`, and the list draws its rows again.
   */
  onOpen: (below: DeepDiveParams, from: number) => void;
  onSorted: (params: DeepDiveParams) => void;
  /**
   * On the first level there is no step back to take, and the navigator closes the sheet instead.
   */
  onBack: () => void;
  onClose: () => void;
};

/** One level of the drill-down. */
export function DeepDiveScreen({ params, indexOfKeys, isSeen, onOpen, onSorted, onBack, onClose }: DeepDiveScreenProps) {
  const { theme } = useLook();
  const tint = theme.amtTextStyles;
  const { keys, sortingTitles, grandTotal } = params;
  // Sorting leaves it as it is, and with it the rows.
  const level = useMemo(() => ({ keys, sortingTitles, grandTotal }), [keys, sortingTitles, grandTotal]);
  // Depends on `level` and not on `params`: those are new after each sort, and every row in the
  // window would then be rendered again.
  const renderItem = useCallback(
    ({ item, index }: { item: InvestmentRow; index: number }) => (
      <MyInvestmentListItem item={item} level={level} index={index} indexOfKeys={indexOfKeys} onPress={onOpen} />
    ),
    [level, indexOfKeys, onOpen],
  );
  // The sheet is drawn up and down by the list that is seen.
  const useWhileSeen = (effect: EffectCallback) => useEffect(() => (isSeen ? effect() : undefined), [effect, isSeen]);

  // On the first level the back button is dimmed but can still be pressed. The headings use `||`,
  // so an empty title gets the default text just as a missing one does.
  return (
    <View style={styles.level}>
      <View style={styles.bar}>
        <BackButton tint={tint} style={indexOfKeys === 1 && styles.dimmed} onPress={onBack} />
        <IconButton label="Close" source={IMAGES.CROSS_ICON} size={Matrics.ms(14)} tint={tint} onPress={onClose} />
      </View>
      <View style={styles.headings}>
        <AnimatedView style={styles.arriving}>
          <Text role="heading" numberOfLines={2} style={[styles.title, { color: tint }]}>
            {params.title || 'My Investment'}
          </Text>
        </AnimatedView>
        <AnimatedView style={[styles.arriving, styles.later]}>
          <Text numberOfLines={1} style={[styles.subTitle, { color: theme.percentageText }]}>
            {params.subTitle || 'Portfolio breakdown'}
          </Text>
        </AnimatedView>
      </View>
      <ListSortingHeader item={params} indexOfKeys={indexOfKeys} onDataSorted={onSorted} />
      <BottomSheetFlatList
        data={params.data}
        renderItem={renderItem}
        keyExtractor={rowKey}
        getItemLayout={layoutOf}
        initialNumToRender={8}
        maxToRenderPerBatch={5}
        windowSize={5}
        ListEmptyComponent={ListEmptyComponent}
        contentContainerStyle={styles.end}
        focusHook={useWhileSeen}
      />
    </View>
  );
}

/**
 * Lets the list find a row without measuring: row 12 starts at 12 times ROW_HEIGHT. This holds
 * only while each row has exactly that height and nothing inside the list stands above the first
 * one, which is why the headings lie outside it. Padding at the end does no harm.
 */
const layoutOf = (_data: unknown, index: number) => ({ index, length: ROW_HEIGHT, offset: index * ROW_HEIGHT });

const { GoogleSans } = typography.fontFamily;
/**
 * The second heading waits 100 ms. The fill mode 'backwards' keeps it at its first frame for that
 * time, unseen and 50 px to the right; without it the text would show in place, vanish and then
 * slide in. `overflow` cuts off what still lies beyond the edge.
 */
const styles = StyleSheet.create({
  level: { flex: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Matrics.ms(15),
    paddingBottom: Matrics.ms(10),
  },
  dimmed: { opacity: 0.2 },
  headings: { paddingHorizontal: Matrics.ms(15), paddingBottom: Matrics.ms(10), overflow: 'hidden' },
  arriving: {
    ...keyframes({ from: { opacity: 0, transform: 'translateX(50px)' } }),
    animationDuration: '300ms',
    animationTimingFunction: 'ease-out',
    animationFillMode: 'backwards',
  } as object,
  later: { animationDelay: '100ms' } as object,
  title: { fontFamily: GoogleSans.Bold, fontSize: typography.fontSizes.fs16 },
  subTitle: { fontSize: typography.fontSizes.fs11 },
  end: { paddingBottom: Matrics.ms(50) },
});
