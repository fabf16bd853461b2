/*
 * Names the two columns, marks the one that sorts, and turns a press into sorted params for the
 * owner. It remembers no order itself: the arrows follow `item`, and so they change only once the
 * owner hands the sorted params back.
 */
import { startTransition } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, Matrics, typography } from '../../../theme';
import { SORT_ARROW_DIRECTION, SortArrow } from '../../../theme/controls/SortArrow';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { sortLevel, type DeepDiveParams } from './levels';

type ListSortingHeaderProps = { item: DeepDiveParams; indexOfKeys: number; onDataSorted: (sorted: DeepDiveParams) => void };

/** The names of a level's two columns. A press sorts by one of them. */
export function ListSortingHeader({ item, indexOfKeys, onDataSorted }: ListSortingHeaderProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const text = [styles.text, { color: theme.amtTextStyles }];
  // Both arrows get the same direction, since a level has one `isAscending` for its two columns.
  // The column that does not sort is told apart by its inactive arrow.
  const direction = item.isAscending ? SORT_ARROW_DIRECTION.UP : SORT_ARROW_DIRECTION.DOWN;
  // The first call fixes the column while drawing, the second is the press. The sorting itself
  // runs at once; it is the redrawing after it that React may interrupt, so that a long list does
  // not hold up further touches.
  const sortBy = (column: 'sorting1' | 'sorting2') => () => startTransition(() => onDataSorted(sortLevel(item, column, indexOfKeys)));

  // The name is looked up by depth: the first level has index 1 and takes `sortingTitles[1]`. Past
  // the end of the titles it is 'Name'.
  return (
    <View style={[styles.header, { borderColor: theme.borderColor }]}>
      <Touchable onPress={sortBy('sorting1')} style={[styles.column, styles.name]}>
        <Text style={[text, styles.title]}>{item.sortingTitles[indexOfKeys] ?? 'Name'}</Text>
        <SortArrow direction={direction} inactive={!item.sorting1} />
      </Touchable>
      <Touchable onPress={sortBy('sorting2')} style={[styles.column, styles.value]}>
        <View style={styles.titles}>
          <Text style={text}>CV</Text>
          <Text style={text}>
            <Text style={[text, styles.xirr]}>{t(i18Key.XIRR)}</Text>
            {' / '}
            <Text style={[text, styles.abs]}>{t(i18Key.ABS)}</Text>
          </Text>
        </View>
        <SortArrow direction={direction} inactive={!item.sorting2} />
      </Touchable>
    </View>
  );
}

/**
 * The columns share the width 9 to 3, so the name has three quarters of it. `flexShrink` lets a
 * long name wrap and leaves room for its arrow.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', paddingHorizontal: Matrics.ms(15), borderBottomWidth: StyleSheet.hairlineWidth },
  column: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(5), minHeight: Matrics.ms(44) },
  name: { flex: 9 },
  value: { flex: 3, justifyContent: 'flex-end' },
  text: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs10 },
  title: { flexShrink: 1, textTransform: 'capitalize' },
  titles: { alignItems: 'flex-end' },
  xirr: { color: COLORS.GREEN, textTransform: 'uppercase' },
  abs: { color: COLORS.ORANGE, textTransform: 'uppercase' },
});
