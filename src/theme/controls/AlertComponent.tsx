/*
 * Draws the current toast as a card that slides in from above, over the rest of the screen. The
 * toast and whether it should be in view come from the `toasts` store, which this component only
 * reads, apart from asking it to hide when the card is pressed. The type of the toast selects
 * title, colour and text size, and the theme context decides between light and dark.
 */
import { use, useSyncExternalStore } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '../colors';
import { Matrics } from '../metrics';
import { topOffset } from '../Popup';
import { ThemeContext } from '../ThemeContext';
import { LEAVING_MS, toasts } from '../toasts';
import { typography } from '../typography';
import { FromAbove } from './FromAbove';
import { InFrame } from './InFrame';
import { Text } from './Text';

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;

/**
 * The keys must match the types a toast can have. Errors get a third line in a smaller size, which
 * leaves more room for their message.
 */
const LOOKS = {
  success: { title: 'Success', color: COLORS.GREEN, lines: 2, size: fontSizes.fs15 },
  error: { title: 'Error', color: COLORS.RED_2, lines: 3, size: fontSizes.fs13 },
};

/** Shows the toasts of `Popup`. It stands outside the store, so that it works before the stored state is back. */
export function AlertComponent() {
  const { dark } = use(ThemeContext);
  // React compares snapshots by identity, so `current` must return the same object until something
  // changes. `here` is separate from `toast`: the card can still be drawn while it slides out.
  const { toast, here } = useSyncExternalStore(toasts.subscribe, toasts.current, toasts.current);
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!toast) return null;

  const look = LOOKS[toast.type];
  // The host spans the full width, but `box-none` lets presses beside the card through to the
  // screen below. In the dark theme the title turns white, so only the left border keeps the
  // colour of the type.
  return (
    <InFrame>
      <View role="alert" style={styles.host} pointerEvents="box-none">
        <FromAbove shown={here} duration={LEAVING_MS} distance={topOffset} style={styles.shadow}>
          <Pressable onPress={toasts.hide} style={[styles.card, dark && styles.darkCard, { borderLeftColor: look.color }]}>
            <Text style={[styles.title, { color: dark ? COLORS.WHITE : look.color }]}>{look.title}</Text>
            <Text numberOfLines={look.lines} style={[styles.message, { fontSize: look.size }, dark && styles.darkMessage]}>
              {toast.message}
            </Text>
          </Pressable>
        </FromAbove>
      </View>
    </InFrame>
  );
}

/**
 * `topOffset` is also the distance of the slide. `elevation` gives the shadow on Android, where
 * the shadow's offset, opacity and radius have no effect.
 */
const styles = StyleSheet.create({
  host: { position: 'absolute', top: topOffset, left: 0, right: 0, zIndex: 2000, alignItems: 'center' },
  shadow: {
    width: '90%',
    marginHorizontal: Matrics.ms(8),
    borderRadius: Matrics.ms(6),
    shadowColor: COLORS.GRAY,
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.3,
    shadowRadius: 5,
    elevation: 4,
  },
  card: {
    maxHeight: Matrics.ms(200),
    paddingVertical: Matrics.ms(5),
    paddingHorizontal: Matrics.ms(14),
    borderLeftWidth: Matrics.ms(5),
    borderRadius: Matrics.ms(6),
    backgroundColor: COLORS.WHITE,
  },
  darkCard: { backgroundColor: COLORS.GRAY9 },
  title: { fontFamily: GoogleSans.Bold, fontSize: fontSizes.fs15, marginTop: 5 },
  message: { fontFamily: GoogleSans.Regular, color: COLORS.BLACK, marginBottom: 3 },
  darkMessage: { color: COLORS.WHITE },
});
