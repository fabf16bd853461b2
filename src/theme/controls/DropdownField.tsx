/*
 * Shows the chosen record in a field and opens a list of all records at the field's place on the
 * screen. The selection belongs to the caller: it is looked up in `dropdownData` by
 * `selectedValue` at each render, and a choice is only reported. The one piece of state is
 * `anchor`, the measured frame of the field, which is also what tells open from closed. A press on
 * the field or its label and the handle's `open` all take the same path through the measuring.
 */
import { useImperativeHandle, useRef, useState, type ComponentRef, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { joined } from '../../core/utils/texts';
import { COLORS } from '../colors';
import { IMAGES } from '../images';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import type { Anchor } from './AnchoredLayer';
import { DropdownList } from './DropdownList';
import { Icon } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';

/**
 * For a parent that opens or closes the list without a press on the field.
 */
export type DropdownHandle = { open: () => void; close: () => void };

/**
 * `Value` is the name of the identifying field, so `selectedValue` and `onSelecteValue` carry the
 * type of that very field. With rows of `{ id: number; name: string }` and "id" as `valueField`,
 * both deal in numbers.
 */
export type DropdownFieldProps<Row, Value extends keyof Row> = {
  label?: string;
  isRequired?: boolean;
  dropdownData?: readonly Row[];
  /** The record's field that is shown. */
  labelField?: keyof Row;
  /** The record's field that tells it from the others. */
  valueField?: Value;
  /**
   * When no row has this value, the placeholder is shown.
   */
  selectedValue?: Row[Value] | null;
  placeholder?: string;
  onSelecteValue?: (value: Row[Value]) => void;
  /** Called right after `onSelecteValue`. */
  onSelectItem?: (row: Row) => void;
  search?: boolean;
  searchPlaceholder?: string;
  /** Whether a row stays in the list while `keyword` is typed. */
  searchQuery?: (keyword: string, rowText: string) => boolean;
  /** Draws the rows of the open list, else it shows the same text as the field. */
  renderRow?: (row: Row) => ReactNode;
  /**
   * Handed to the list, 300 unless the caller sets it.
   */
  maxHeight?: number;
  disabled?: boolean;
  /** That the chosen record may take. */
  lines?: 1 | 2;
  container?: StyleProp<ViewStyle>;
  customLabelStyles?: StyleProp<TextStyle>;
  customDropdown?: StyleProp<ViewStyle>;
  /** Colours in the next three do not apply: the palette's do. */
  customSelectedStyles?: StyleProp<TextStyle>;
  customPlaceholderStyle?: StyleProp<TextStyle>;
  myIconStyles?: StyleProp<ImageStyle>;
  ref?: Ref<DropdownHandle>;
};

/** A labelled choice of one record from a list. */
export function DropdownField<Row extends object, Value extends keyof Row = Extract<'value', keyof Row>>({
  label = '',
  isRequired = false,
  dropdownData = [],
  labelField = 'label' as keyof Row,
  valueField = 'value' as Value,
  selectedValue,
  placeholder = 'Select value',
  onSelecteValue,
  onSelectItem,
  search = false,
  searchPlaceholder = '',
  searchQuery,
  renderRow,
  maxHeight = 300,
  disabled = false,
  lines = 1,
  container,
  customLabelStyles,
  customDropdown,
  customSelectedStyles,
  customPlaceholderStyle,
  myIconStyles,
  ref,
}: DropdownFieldProps<Row, Value>) {
  const { theme, dark, brand, caption } = useLook();
  // Sits on a plain view around the field, without the label, so the measured frame is that of the
  // field alone.
  const field = useRef<ComponentRef<typeof View>>(null);
  // Null while the list is closed. Setting it mounts the list, turns the arrow and changes the
  // field's lower corners.
  const [anchor, setAnchor] = useState<Anchor | null>(null);

  // The answer comes by callback, so the list appears a moment after the press. The field is
  // measured anew at each opening, because scrolling may have moved it since the last one.
  const open = () => field.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
  const close = () => setAnchor(null);
  // The handle is made once. That holds because `open` and `close` use only a ref and a state
  // setter, which stay the same between renders; should they come to read props, the empty list
  // would leave them with old values.
  useImperativeHandle(ref, () => ({ open, close }), []);

  // A missing or null field becomes an empty text rather than "null", while a 0 is still shown as
  // "0".
  const textOf = (row: Row) => String(row[labelField] ?? '');
  // The comparison is strict, and of several rows with the same value the first one counts.
  const chosen = dropdownData.find(row => row[valueField] === selectedValue);
  // Nothing is stored here: the field goes on showing the old record until the caller passes the
  // new `selectedValue`. The list closes after both callbacks, also when the chosen row is picked
  // again.
  const choose = (row: Row) => {
    onSelecteValue?.(row[valueField]);
    onSelectItem?.(row);
    close();
  };

  // Palette colours stand after the caller's styles for the chosen text, the placeholder and the
  // arrow, and so override them. `collapsable={false}` keeps Android from optimising the measured
  // view away, which would leave nothing to measure. The list takes its name from the label, or
  // from the placeholder when the label is empty.
  return (
    <View style={container}>
      {(label !== '' || isRequired) && (
        <Text role="none" onPress={disabled ? undefined : open} style={[styles.label, { color: caption }, customLabelStyles]}>
          {label}
          {isRequired && <Text style={styles.star}>*</Text>}
        </Text>
      )}
      <View ref={field} collapsable={false}>
        <Touchable
          role="combobox"
          label={joined([label, chosen ? textOf(chosen) : placeholder], ', ')}
          aria-expanded={anchor !== null}
          disabled={disabled}
          onPress={open}
          style={[styles.field, lines > 1 && styles.tall, customDropdown, anchor && styles.openField]}>
          {chosen ? (
            <Text numberOfLines={lines} style={[styles.chosen, customSelectedStyles, { color: theme.fontColor }]}>
              {textOf(chosen)}
            </Text>
          ) : (
            <Text numberOfLines={1} style={[styles.placeholder, customPlaceholderStyle, { color: theme.fontColor }]}>
              {placeholder}
            </Text>
          )}
          <Icon
            source={IMAGES.DOWN_ARROW}
            size={Matrics.ms(20)}
            style={[myIconStyles, { tintColor: dark ? theme.darkThemeIcon : brand }, anchor && styles.turned]}
          />
        </Touchable>
      </View>
      {anchor && (
        <DropdownList
          anchor={anchor}
          label={label || placeholder}
          rows={dropdownData}
          textOf={textOf}
          chosen={chosen}
          search={search}
          searchPlaceholder={searchPlaceholder}
          searchQuery={searchQuery}
          renderRow={renderRow}
          maxHeight={maxHeight}
          onChoose={choose}
          onClose={close}
        />
      )}
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
/**
 * `tall` releases the fixed height but keeps it as the minimum: a short record leaves the field as
 * high as its neighbours, and a second line makes it grow. `turned` points the arrow up while the
 * list is open.
 */
const styles = StyleSheet.create({
  label: { marginBottom: Matrics.ms(5), fontSize: fontSizes.fs12 },
  star: { fontSize: fontSizes.fs14, color: COLORS.RED_COLOR },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: Matrics.ms(29),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.LIGHT_BLUE,
    borderRadius: Matrics.ms(5),
  },
  tall: { height: 'auto', minHeight: Matrics.ms(29), paddingBottom: Matrics.ms(4) },
  openField: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  chosen: { flex: 1, fontSize: fontSizes.fs12, fontFamily: fontFamily.GoogleSans.Medium },
  placeholder: { flex: 1, fontSize: fontSizes.fs12 },
  turned: { transform: [{ rotate: '180deg' }] },
});
