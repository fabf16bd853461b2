/*
 * Draws the rows of an open dropdown inside an `AnchoredLayer`, with a search box above them if
 * asked for. The layer hands back the room around the anchor, and `placed` turns that into a
 * position and height limits. Typing changes `keyword`, which narrows the rows on the next render,
 * while the position is still worked out from the full set. A press on a row only reports it
 * through `onChoose`.
 */
import { useState, type ComponentRef, type ReactNode } from 'react';
import { FlatList, StyleSheet, View, type ViewStyle } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS } from '../colors';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { AnchoredLayer, type Anchor, type Room } from './AnchoredLayer';
import { arrowKeys } from './arrowKeys';
import { Text } from './Text';
import { TextInput } from './TextInput';
import { Touchable } from './Touchable';

type DropdownListProps<Row> = {
  anchor: Anchor;
  label: string;
  rows: readonly Row[];
  textOf: (row: Row) => string;
  /**
   * Compared by identity, so it must be the very object that stands in `rows`; an equal copy is
   * not marked as selected.
   */
  chosen?: Row;
  search: boolean;
  searchPlaceholder: string;
  /**
   * Gets the keyword as typed, neither trimmed nor lower-cased; only the default `contains` does
   * that itself.
   */
  searchQuery?: (keyword: string, rowText: string) => boolean;
  /**
   * Where this returns null or undefined, the row falls back to the text from `textOf`.
   */
  renderRow?: (row: Row) => ReactNode;
  maxHeight: number;
  /**
   * The list does not call `onClose` after this, so closing on a choice is up to the caller.
   */
  onChoose: (row: Row) => void;
  onClose: () => void;
};

/**
 * A missing text counts as empty, and blanks around the keyword are ignored: " Ab " finds "cable".
 */
const contains = (keyword: string, text?: string | null) => (text ?? '').toLowerCase().includes(keyword.trim().toLowerCase());

/** So that the arrow keys work at once. */
const focus = (list: ComponentRef<typeof View> | null) => list?.focus();

/** The open list of a `DropdownField`: under the field, or over it where there is more room. */
export function DropdownList<Row>(props: DropdownListProps<Row>) {
  const { rows, textOf, chosen, searchQuery = contains } = props;
  const { theme } = useLook();
  const { t } = useTranslation();
  const [keyword, setKeyword] = useState('');
  // An empty keyword skips the filter, so a custom `searchQuery` is never asked about one.
  const shown = keyword === '' ? rows : rows.filter(row => searchQuery(keyword, textOf(row)));

  return (
    <AnchoredLayer anchor={props.anchor} label={props.label} onClose={props.onClose}>
      {room => (
        <View
          {...arrowKeys}
          ref={focus}
          tabIndex={-1}
          style={[
            styles.list,
            // On black a shadow alone shows no edge.
            {
              backgroundColor: theme.backgroundColor,
              boxShadow: `0 0 0 1px ${theme.overlay_dark_2}, 0 4px 16px ${COLORS.OVERLAY_DARK_20}`,
            },
            placed(props, room),
          ]}>
          {props.search && (
            <TextInput
              value={keyword}
              onChangeText={setKeyword}
              placeholder={props.searchPlaceholder}
              placeholderTextColor={COLORS.FAINT_GRAY}
              aria-label={props.searchPlaceholder || props.label}
              style={[styles.search, { color: theme.fontColor }]}
            />
          )}
          <FlatList
            data={shown as Row[]}
            ListEmptyComponent={<Text style={[styles.nothing, { color: theme.fontColor }]}>{t(i18Key.NO_DATA_FOUND)}</Text>}
            keyExtractor={(_row, index) => String(index)}
            keyboardShouldPersistTaps="handled"
            renderItem={({ item }) => (
              <Touchable
                role="option"
                aria-selected={item === chosen}
                onPress={() => props.onChoose(item)}
                style={[styles.row, { backgroundColor: theme.backgroundColor }]}>
                {props.renderRow?.(item) ?? <Text style={[styles.text, { color: theme.fontColor }]}>{textOf(item)}</Text>}
              </Touchable>
            )}
          />
        </View>
      )}
    </AnchoredLayer>
  );
}

/** The list keeps this far from the edges of the screen. */
const MARGIN = Matrics.ms(12);
const SEARCH_HEIGHT = Matrics.ms(40);
/** Of a row with one line of text. */
const ROW_HEIGHT = Matrics.ms(38);

function placed<Row>({ anchor, rows, search, maxHeight }: DropdownListProps<Row>, { above, below, left }: Room): ViewStyle {
  // Counts all rows, not the filtered ones, so that the list does not jump to the other side of
  // the field during a search. It is an estimate: taller rows from `renderRow` are not measured.
  const needed = Math.min(maxHeight, rows.length * ROW_HEIGHT + (search ? SEARCH_HEIGHT : 0));
  const under = below - MARGIN;
  const over = above - MARGIN;
  const side = { left, width: anchor.width };
  // Goes under the field if everything fits there, or if there is at least as much room as over
  // it. With 230 needed, 150 under and 400 over, 150 is less than 230 and the list goes over; with
  // only 120 over, it stays under and scrolls within 150.
  if (under >= Math.min(needed, over)) return { ...side, top: above + anchor.height, maxHeight: Math.min(maxHeight, under) };
  // The search box stays where it is while the rows under it grow fewer.
  return {
    ...side,
    bottom: below + anchor.height,
    maxHeight: Math.min(maxHeight, over),
    minHeight: search ? Math.min(needed, over) : undefined,
  };
}

const { fontSizes } = typography;
const styles = StyleSheet.create({
  list: {
    position: 'absolute',
    outlineStyle: 'solid',
    outlineWidth: 0,
    overflow: 'hidden',
    borderRadius: Matrics.ms(5),
  },
  search: { flexShrink: 0, height: SEARCH_HEIGHT, paddingHorizontal: Matrics.ms(8), fontSize: fontSizes.fs12 },
  row: {
    paddingVertical: Matrics.ms(10),
    borderBottomWidth: 1,
    borderRightWidth: 1,
    borderColor: COLORS.GRAY_7,
  },
  text: { marginHorizontal: Matrics.ms(8), fontSize: fontSizes.fs12 },
  nothing: { padding: Matrics.ms(10), textAlign: 'center', fontSize: fontSizes.fs12 },
});
