import Sheet, {
  BottomSheetBackdrop,
  BottomSheetScrollView,
  useBottomSheetTimingConfigs,
  type BottomSheetScrollViewMethods,
} from '@gorhom/bottom-sheet';
import { createContext, use, useCallback, useMemo, useRef, useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { Easing, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { Validator } from '../../core/utils/Validator';
import { COLORS, Matrics, typography } from '../../theme';
import { typing } from '../../theme/controls/FormScroll';
import { CoveredFoot } from '../../theme/controls/RootView';
import { SheetBack, SheetHandle, unspoken } from '../../theme/controls/SheetHandle';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useEscape } from '../../theme/controls/useEscape';
import { useLook } from '../../theme/useLook';

type DetailSheetProps<Name extends string> = {
  tabs: readonly { name: Name; label: string }[];
  selected: Name;
  /** A press also pulls the sheet up. */
  onSelect: (tab: Name) => void;
  /** False while a finger is on a chart: nothing scrolls below it. */
  canScroll?: boolean;
  /** Drawn once the sheet has been pulled up for the first time. */
  children: ReactNode;
  /** Stays below what scrolls. */
  footer?: ReactNode;
};

/** The heights between which it is drawn. At the lower one only the tabs show, above the system's bar. */
const [LOW, HIGH] = Validator.isIPad() ? [110, 1000] : [90, 700];
const UP_OR_DOWN: [number, number] = [-10, 10];
const SIDEWAYS: [number, number] = [-8, 8];
/** What is below the tabs has come in after one of so many parts of the way up. */
const FADE = 10;
const MOTION = { duration: 220, easing: Easing.out(Easing.cubic) };

/** Scrolls what lies on the sheet up by a distance: what was pressed stays in its place when a part above it closes. */
export const ScrollSheetUp = createContext<((distance: number) => void) | undefined>(undefined);

/** Lies over the foot of a holding's page, and is pulled up to read more about it. */
export function DetailSheet<Name extends string>({ tabs, selected, onSelect, canScroll = true, children, footer }: DetailSheetProps<Name>) {
  const { theme, dark } = useLook();
  const foot = use(CoveredFoot);
  const heights = useMemo(() => [LOW + foot, HIGH], [foot]);
  const sheet = useRef<Sheet>(null);
  const scroll = useRef<BottomSheetScrollViewMethods>(null);
  const offset = useRef(0);
  const scrollUp = useCallback((distance: number) => scroll.current?.scrollTo({ y: offset.current - distance, animated: false }), []);
  const motion = useBottomSheetTimingConfigs(MOTION);
  const place = useSharedValue(0);
  // Low down, the first line below the tabs would be cut off by the screen's edge.
  const comingIn = useAnimatedStyle(() => ({ opacity: Math.min(1, FADE * place.get()) }));
  const [isUp, setUp] = useState(false);
  const [wasUp, setWasUp] = useState(false);

  useEscape(() => sheet.current?.snapToIndex(0), isUp);

  const rise = (index: number) => index > 0 && setWasUp(true);
  const select = (tab: Name) => {
    if (!isUp) sheet.current?.snapToIndex(1);
    scroll.current?.scrollTo({ y: 0, animated: false });
    onSelect(tab);
  };

  return (
    <GestureHandlerRootView pointerEvents="box-none" style={styles.layer}>
      <Sheet
        ref={sheet}
        snapPoints={heights}
        animatedIndex={place}
        enableDynamicSizing={false}
        // Sideways moves are for what lies on the sheet. Its dragging is never turned off: that would mount all of it anew.
        activeOffsetY={UP_OR_DOWN}
        failOffsetX={SIDEWAYS}
        topInset={Matrics.ms(40)}
        animationConfigs={motion}
        onAnimate={(_from, to) => rise(to)}
        onChange={index => {
          setUp(index > 0);
          rise(index); // a press while the sheet is still coming moves it without a word
        }}
        backdropComponent={Backdrop}
        backgroundComponent={SheetBack}
        backgroundStyle={[styles.sheet, { backgroundColor: theme.blackBlockBg }]}
        handleIndicatorStyle={[styles.handle, { backgroundColor: dark ? COLORS.FAINT_GRAY : COLORS.GRAY }]}
        handleComponent={SheetHandle}
        {...unspoken}>
        <View role="tablist" style={styles.tabs}>
          {tabs.map(({ name, label }) => (
            <Tab key={name} label={label} isSelected={name === selected} onPress={() => select(name)} />
          ))}
        </View>
        <BottomSheetScrollView
          ref={scroll}
          {...typing}
          onScroll={({ nativeEvent }) => void (offset.current = nativeEvent.contentOffset.y)}
          scrollEnabled={canScroll}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingBottom: Matrics.ms(40) + (footer ? 0 : foot) }}>
          <Animated.View style={comingIn}>
            <ScrollSheetUp value={scrollUp}>{wasUp && children}</ScrollSheetUp>
          </Animated.View>
        </BottomSheetScrollView>
        {footer && <View style={{ paddingBottom: foot }}>{footer}</View>}
      </Sheet>
    </GestureHandlerRootView>
  );
}

function Tab({ label, isSelected, onPress }: { label: string; isSelected: boolean; onPress: () => void }) {
  const { theme, dark, brand } = useLook();
  const color = isSelected ? (dark ? COLORS.WHITE : COLORS.MATEBLACK) : COLORS.FAINT_GRAY;
  return (
    <Touchable role="tab" aria-selected={isSelected} onPress={onPress} style={styles.tab}>
      <Text numberOfLines={1} style={[styles.label, { color }]}>
        {label}
      </Text>
      <View style={[styles.mark, isSelected && { backgroundColor: dark ? theme.placeholderColor : brand }]} />
    </Touchable>
  );
}

/** A press on it lets the sheet down. */
const Backdrop = (props: ComponentProps<typeof BottomSheetBackdrop>) => (
  <BottomSheetBackdrop {...props} appearsOnIndex={1} disappearsOnIndex={0} pressBehavior={0} opacity={0.5} {...unspoken} />
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 2 },
  sheet: {
    borderTopLeftRadius: Matrics.ms(20),
    borderTopRightRadius: Matrics.ms(20),
    boxShadow: `0 -2px 12px ${COLORS.OVERLAY_DARK_20}`,
  },
  handle: { width: 40, height: 4 },
  tabs: { flexDirection: 'row', paddingHorizontal: Matrics.ms(10) },
  tab: { flexGrow: 1, flexShrink: 1, alignItems: 'center', gap: 6, paddingTop: 6 },
  label: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs14 },
  mark: { width: 60, height: 4, borderRadius: 2 },
});
