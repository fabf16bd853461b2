/*
 * Draws the row of tabs at the foot of the tab group from the navigator's state and descriptors.
 * `Tabbar` works out a label and the focus for each route, and `Tab` turns that label into a
 * picture and translated words through `FACES`. A press goes out through the app's own `navigate`,
 * and the new state comes back as props, so nothing about the chosen tab is kept here.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigate, type PlainRoute } from '../../core/navigation/Navigation';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS } from '../colors';
import { IMAGES } from '../images';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { Icon } from './Icon';
import { SoftShadow } from './SoftShadow';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { useKeyboardHeight } from './useKeyboardHeight';

/**
 * `text` is a translation key, not the words to show: `Tab` passes it to `t` when it draws.
 */
type Face = { text: string; normal: ImageSourcePropType; focused: ImageSourcePropType };

/** By the tab's label, whatever its route is called. */
const FACES: Record<string, Face | undefined> = {
  Home: { text: i18Key.HOME, normal: IMAGES.HOME_NORMAL, focused: IMAGES.HOME_SELECTED },
  Discover: { text: i18Key.DISCOVER, normal: IMAGES.DISCOVER_NORMAL, focused: IMAGES.DISCOVER_SELECTED },
  Calculator: { text: i18Key.CALCULATOR, normal: IMAGES.CALCULATOR, focused: IMAGES.CALCULATOR_SELECTED },
  Profile: { text: i18Key.PROFILE, normal: IMAGES.PROFILE_NORMAL, focused: IMAGES.PROFILE_SELECETED },
};

/** The bar of the tab group. It makes room while the on-screen keyboard is up. */
export function Tabbar({ state, descriptors }: Pick<BottomTabBarProps, 'state' | 'descriptors'>) {
  const { theme } = useLook();
  const { bottom } = useSafeAreaInsets();
  const keyboard = useKeyboardHeight();
  // This return has to stay below the hooks: React needs the same hooks in the same order on every
  // draw, with the keyboard up or away.
  if (keyboard > 0) return null;

  return (
    <SoftShadow>
      <View role="tablist" style={[styles.bar, { backgroundColor: theme.backgroundColor, paddingBottom: bottom }]}>
        {state.routes.map((route, index) => {
          const { tabBarLabel, title } = descriptors[route.key].options;
          // `tabBarLabel` may also be a function that draws something; then the title counts, and
          // without one the route's name. A route "HomeTab" with the title "Home" thus gets the
          // face of "Home".
          const label = typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? route.name);
          return <Tab key={route.key} label={label} focused={index === state.index} onPress={() => navigate(route.name as PlainRoute)} />;
        })}
      </View>
    </SoftShadow>
  );
}

function Tab({ label, focused, onPress }: { label: string; focused: boolean; onPress: () => void }) {
  const { accent } = useLook();
  const { t } = useTranslation();
  // A label without an entry gives `undefined`: the tab then has no picture and shows the label as
  // it is, untranslated.
  const face = FACES[label];

  return (
    <Touchable role="tab" aria-selected={focused} activeOpacity={0.9} onPress={onPress} onLongPress={onPress} style={styles.tab}>
      {face && (
        // Both are there from the start: the other one would only be fetched when the tab is pressed.
        <View>
          <Icon source={face.normal} size={Matrics.ms(24)} tint={accent} style={focused && styles.hidden} />
          <Icon source={face.focused} size={Matrics.ms(24)} tint={accent} style={[styles.over, !focused && styles.hidden]} />
        </View>
      )}
      <Text numberOfLines={1} style={[styles.label, { color: focused ? accent : COLORS.GRAY }]}>
        {face ? t(face.text) : label}
      </Text>
    </Touchable>
  );
}

/**
 * `hidden` works by opacity, so the unseen picture stays mounted and keeps its place. `over` takes
 * the focused picture out of the layout and lays it on the normal one, which alone gives the pair
 * its size.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  over: { position: 'absolute' },
  hidden: { opacity: 0 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', height: Matrics.vs(65) },
  label: {
    marginTop: Matrics.vs(4),
    fontFamily: typography.fontFamily.GoogleSans.Medium,
    fontSize: Matrics.mvs(10),
    letterSpacing: 0.2,
  },
});
