/*
 * Draws a labelled switch whose whole row can be pressed. It holds no state: isOn comes from the
 * parent, a press hands the opposite value to onToggle, and the thumb moves only once the parent
 * passes the new value back. The word for yes or no sits on the side of the track that the thumb
 * leaves free.
 */
import { StyleSheet } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, Matrics, typography } from '../../../theme';
import { AnimatedView } from '../../../theme/controls/AnimatedView';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';

/**
 * onToggle is given the value wanted next, not the present one.
 */
type ToggleSwitchProps = { label: string; isOn: boolean; onToggle: (isOn: boolean) => void };

/** A question of yes or no. */
export function ToggleSwitch({ label, isOn, onToggle }: ToggleSwitchProps) {
  const { theme, brand } = useLook();
  const { t } = useTranslation();
  return (
    <Touchable role="switch" aria-checked={isOn} label={label} onPress={() => onToggle(!isOn)} style={styles.row}>
      <Text style={[styles.label, { color: theme.fontColor }]}>{label}</Text>
      <AnimatedView style={[styles.track, { backgroundColor: isOn ? brand : theme.overlay_dark_4 }]}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.word, isOn ? styles.left : styles.right]}>
          {t(isOn ? i18Key.YES : i18Key.NO)}
        </Text>
        <AnimatedView style={[styles.thumb, { transform: [{ translateX: isOn ? WIDTH - THUMB - GAP : GAP }] }]} />
      </AnimatedView>
    </Touchable>
  );
}

const WIDTH = Matrics.s(52);
const HEIGHT = Matrics.vs(20);
/**
 * With all scales at 1 the track is 52 by 20 and the thumb is 14, which leaves 3 above and below.
 * The thumb then moves from 3 to 52 - 14 - 3 = 35, and so ends 3 before the right edge.
 */
const THUMB = HEIGHT - Matrics.vs(6);
const GAP = Matrics.vs(3);
/**
 * Has to stand above styles, which calls it while the module loads. Each caller names the one
 * property that is to change gradually.
 */
const follow = (property: string): object => ({
  transitionProperty: property,
  transitionDuration: '200ms',
  transitionTimingFunction: 'ease-in-out',
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(8), paddingVertical: Matrics.ms(8) },
  label: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs13 },
  track: { justifyContent: 'center', width: WIDTH, height: HEIGHT, borderRadius: HEIGHT / 2, ...follow('backgroundColor') },
  word: { position: 'absolute', width: WIDTH - THUMB - GAP, textAlign: 'center', color: COLORS.WHITE, fontSize: typography.fontSizes.fs10 },
  left: { left: 0 },
  right: { right: 0 },
  thumb: { width: THUMB, height: THUMB, borderRadius: THUMB / 2, backgroundColor: COLORS.WHITE, ...follow('transform') },
});
