/*
 * Lays out a sheet at the foot of an `Overlay`: a header, a column of options beside the scrolling
 * choices, and the buttons that apply or reset. It keeps no state: the caller says which option is
 * selected, passes the matching choices as `children`, and gets each press back through a
 * callback. `hasCross` switches both the header's right corner and the row of buttons.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS } from '../colors';
import { IMAGES } from '../images';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { AnimatedView, keyframes } from './AnimatedView';
import { Button } from './Button';
import { CustomButton } from './CustomButton';
import { FootRoom } from './FootRoom';
import { Icon } from './Icon';
import { IconButton } from './IconButton';
import { Loader } from './Loader';
import { OptionView } from './OptionView';
import { Overlay } from './Overlay';
import { Text } from './Text';
import { Touchable } from './Touchable';

type FilterSheetProps<Option extends string> = {
  /**
   * `name` serves as the React key and is what `selected` is compared with, so it must be unique
   * among the options.
   */
  options: readonly { name: Option; label: string }[];
  selected: Option;
  /**
   * Without it the options still show, but a press on them changes nothing.
   */
  onSelect?: (option: Option) => void;
  /** Nothing can be pressed meanwhile. */
  loading?: boolean;
  /**
   * Neither this nor `onReset` is followed by `onClose` here; a caller that wants the sheet gone
   * afterwards must see to it.
   */
  onApply: () => void;
  onReset: () => void;
  /**
   * Handed to the overlay in either layout, and to the cross where there is one.
   */
  onClose: () => void;
  /** There is a cross in the corner, and what resets stands beside what applies. */
  hasCross?: boolean;
  /** The choices of the selected option. */
  children: ReactNode;
};

/** Rises over a list to narrow or sort it: what to choose by at the left, the choices at the right. */
export function FilterSheet<Option extends string>({
  options,
  selected,
  onSelect,
  loading,
  onApply,
  onReset,
  onClose,
  hasCross,
  children,
}: FilterSheetProps<Option>) {
  const { theme, dark, brand } = useLook();
  const { t } = useTranslation();
  // Serves both as the visible heading and as the overlay's label.
  const title = t(i18Key.FILTER);

  // `visible` is constantly true, so the sheet is shown by mounting it and hidden by unmounting
  // it. The loader comes after the sheet inside the overlay and so is drawn above it.
  return (
    <Overlay visible label={title} onClose={onClose} style={styles.place}>
      <AnimatedView style={[styles.sheet, { backgroundColor: theme.backgroundColor }]}>
        <Icon source={IMAGES.LINE} style={styles.handle} />
        <View style={[styles.header, { borderColor: theme.overlay_dark_1 }]}>
          <View style={styles.side} />
          <Text role="heading" style={[styles.title, { color: theme.fontColor }]}>
            {title}
          </Text>
          {hasCross ? (
            <View style={[styles.side, styles.cross]}>
              <IconButton label="Close" source={IMAGES.REMOVE} size={Matrics.ms(18)} tint={COLORS.GRAY} onPress={onClose} />
            </View>
          ) : (
            <Touchable onPress={onReset} style={styles.side}>
              <Text style={[styles.reset, { color: dark ? theme.blue : COLORS.RESENDTEXT_COLOR }]}>{t(i18Key.RESET)}</Text>
            </Touchable>
          )}
        </View>
        <View style={styles.columns}>
          <View role="tablist" style={[styles.options, { backgroundColor: dark ? theme.blackBlockBg : COLORS.GRAY_8 }]}>
            {options.map(({ name, label }) => (
              <OptionView key={name} label={label} selected={name === selected} onPress={() => onSelect?.(name)} />
            ))}
          </View>
          <ScrollView style={styles.choices} contentContainerStyle={styles.list}>
            {children}
          </ScrollView>
        </View>
        {hasCross ? (
          <View style={styles.buttons}>
            <Button label={t(i18Key.APPLY)} onPress={onApply} customStyle={styles.button} />
            <CustomButton
              label={t(i18Key.RESET)}
              onPress={onReset}
              customStyle={[styles.button, styles.pale]}
              labelStyles={styles.orange}
            />
          </View>
        ) : (
          <CustomButton label={t(i18Key.APPLY)} onPress={onApply} customStyle={{ backgroundColor: brand }} />
        )}
        <FootRoom />
      </AnimatedView>
      <Loader visible={loading} />
    </Overlay>
  );
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
/**
 * Both the sheet's height and the distance it slides up, so that it starts wholly below its place.
 * On a low window `maxHeight` makes the sheet shorter, and it then merely starts a little further
 * down.
 */
const HEIGHT = Matrics.ms(470);
/**
 * The two `side` boxes share the same flex, which keeps the title in the middle whatever the right
 * one holds. `button` starts from a width of 0 and grows, so both buttons come out equally wide
 * however long their labels are. The "33" added to `DOC_COLOR` is a hexadecimal alpha, 51 of 255
 * or 20 percent, and needs a colour written as six hexadecimal digits.
 */
const styles = StyleSheet.create({
  place: { justifyContent: 'flex-end' },
  sheet: {
    ...(keyframes({ from: { transform: `translateY(${HEIGHT}px)` } }) as object),
    ...({ animationDuration: '220ms', animationTimingFunction: 'ease-out' } as object),
    width: '100%',
    height: HEIGHT,
    maxHeight: '90%',
    paddingBottom: Matrics.ms(14),
    borderTopLeftRadius: Matrics.ms(20),
    borderTopRightRadius: Matrics.ms(20),
    overflow: 'hidden',
  },
  handle: { alignSelf: 'center', width: Matrics.ms(36), height: Matrics.ms(4), marginTop: Matrics.ms(8), tintColor: COLORS.GRAY_9 },
  header: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: StyleSheet.hairlineWidth },
  side: { flex: 1, paddingHorizontal: Matrics.ms(16), paddingVertical: Matrics.ms(14) },
  title: { flex: 1, textAlign: 'center', fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs15 },
  reset: { textAlign: 'right', fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs12 },
  cross: { alignItems: 'flex-end' },
  buttons: { flexDirection: 'row', gap: Matrics.ms(12), paddingHorizontal: Matrics.ms(16) },
  button: { flexGrow: 1, flexShrink: 1, width: 0 },
  pale: { backgroundColor: `${COLORS.DOC_COLOR}33` },
  orange: { color: COLORS.DOC_COLOR },
  columns: { flex: 1, flexDirection: 'row', marginBottom: Matrics.ms(14) },
  options: { width: '34%' },
  choices: { flex: 1 },
  list: { padding: Matrics.ms(14) },
});
