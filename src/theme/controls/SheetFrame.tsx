/*
 * Shows a bottom sheet in its own window and settles how it ends. A fall of `isVisible`, the close
 * button and the window's close request go through `close`, which lets the sheet slide out first;
 * its `onClose` then runs `end`, as it does after a swipe. `end` removes the frame through
 * `onGone` and tells the caller only if the caller still wanted the sheet open. `Body` draws the
 * sheet and reports its first movement through `onUp`.
 */
import Sheet, {
  BottomSheetBackdrop,
  BottomSheetScrollView,
  useBottomSheetTimingConfigs,
  type BottomSheetBackdropProps,
} from '@gorhom/bottom-sheet';
import { useEffect, useRef, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Easing } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { overlayWhite } from '../../core/utils/colours';
import { COLORS } from '../colors';
import { IMAGES } from '../images';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import type { BottomSheetProps } from './BottomSheet';
import { IconButton } from './IconButton';
import { LayerWindow } from './LayerWindow';
import { SheetBack, SheetHandle, unspoken } from './SheetHandle';
import { Text } from './Text';

type SheetFrameProps = BottomSheetProps & {
  /** It has slid out: take it away. */
  onGone: () => void;
};

/** `BottomSheet`, once it is loaded. */
export function SheetFrame({ isVisible, onClose, onGone, onBack, label, ...rest }: SheetFrameProps) {
  const sheet = useRef<Sheet>(null);
  const wanted = useRef(true); // by the caller; the sheet may tell of its end with an older handler
  // Set by the first animation and never reset; until then `close` skips the slide and ends at
  // once.
  const isUp = useRef(false);

  // After a swipe `wanted` is still true, so the caller hears `onClose` and can update its state.
  // If the caller itself set `isVisible` to false, it knows already and is not called.
  function end() {
    onGone();
    if (wanted.current) onClose();
  }
  /** A sheet that has not begun to slide in would neither heed this nor tell of its end. */
  const close = () => (isUp.current ? sheet.current?.close() : end());

  // `wanted` must be set before `close`, which may run `end` immediately. If `isVisible` turns
  // true again during the slide out, `snapToIndex(0)` brings the same sheet back.
  useEffect(() => {
    wanted.current = isVisible;
    if (isVisible) sheet.current?.snapToIndex(0);
    else close();
  }, [isVisible]);

  // `onBack` goes first: a truthy answer means it dealt with the request, and the sheet stays.
  // Without it, or on a falsy answer, the sheet closes.
  return (
    <LayerWindow label={label ?? rest.title} onClose={() => onBack?.() || close()}>
      <GestureHandlerRootView style={styles.layer}>
        <Body {...rest} sheet={sheet} onClosePress={close} onUp={() => void (isUp.current = true)} onClosed={end} />
      </GestureHandlerRootView>
    </LayerWindow>
  );
}

const MOTION = { duration: 220, easing: Easing.out(Easing.cubic) };

type BodyProps = Pick<
  BottomSheetProps,
  'title' | 'snapPoints' | 'backgroundColor' | 'outlineColor' | 'isDetached' | 'isFirm' | 'ownScroll' | 'children'
> & {
  /**
   * The ref belongs to `SheetFrame`, which steers the sheet, while `Body` attaches it.
   */
  sheet: React.RefObject<Sheet | null>;
  onClosePress: () => void;
  onUp: () => void;
  onClosed: () => void;
};

function Body({
  sheet,
  title,
  snapPoints,
  isDetached = false,
  isFirm = false,
  ownScroll,
  onClosePress,
  onUp,
  onClosed,
  children,
  ...colors
}: BodyProps) {
  const { theme, dark, brand } = useLook();
  // Read inside the `LayerWindow`, so these are the insets that hold at this place in the tree.
  const { top, bottom } = useSafeAreaInsets();
  const motion = useBottomSheetTimingConfigs(MOTION);
  const outline = colors.outlineColor !== undefined && { borderWidth: StyleSheet.hairlineWidth, borderColor: colors.outlineColor };
  // Shared by the sheet and its header, so that the header still matches when it sticks over
  // scrolling content.
  const background = { backgroundColor: colors.backgroundColor ?? (dark ? theme.blockBg : overlayWhite(brand, 0.95)) };
  // Becomes `false` without a title, which also switches off the sticky index below. An empty
  // string still gives a header with its close button.
  const header = title !== undefined && (
    <View style={[styles.header, background]}>
      <Text role="heading" style={[styles.title, { color: theme.cardTitles }]}>
        {title}
      </Text>
      <IconButton label="Close" source={IMAGES.CANCEL} size={Matrics.ms(18)} tint={theme.cardTitles} onPress={onClosePress} />
    </View>
  );

  // Without `snapPoints` the sheet takes its height from its content. A firm sheet has no handle,
  // cannot be swiped away and ignores presses on its backdrop. With `ownScroll` the children bring
  // their own scrolling, so the header stands above them, and the bottom padding is theirs to add.
  return (
    <Sheet
      ref={sheet}
      snapPoints={snapPoints}
      enableDynamicSizing={!snapPoints}
      topInset={top + Matrics.ms(24)}
      enablePanDownToClose={!isFirm}
      animationConfigs={motion}
      onAnimate={onUp}
      onClose={onClosed}
      detached={isDetached}
      bottomInset={isDetached ? bottom + GAP : 0}
      style={isDetached && styles.detached}
      backdropComponent={isFirm ? FirmBackdrop : Backdrop}
      backgroundComponent={SheetBack}
      backgroundStyle={[styles.sheet, isDetached && styles.round, background, outline]}
      handleComponent={isFirm ? null : SheetHandle}
      handleIndicatorStyle={{ backgroundColor: dark ? COLORS.GRAY_9 : COLORS.GRAY_6 }}
      {...unspoken}>
      {ownScroll ? (
        <>
          {header}
          {children}
        </>
      ) : (
        // The header scrolls with the content, and sticks: so it counts for the height of the sheet.
        <BottomSheetScrollView
          stickyHeaderIndices={header ? [0] : undefined}
          contentContainerStyle={{ paddingBottom: isDetached ? 0 : bottom + Matrics.ms(16) }}>
          {header}
          {children}
        </BottomSheetScrollView>
      )}
    </Sheet>
  );
}

/**
 * Index -1 is the closed sheet and 0 its first stop, so the backdrop fades in between the two and
 * is there even for a sheet with a single stop.
 */
const Backdrop = (props: ComponentProps<typeof BottomSheetBackdrop>) => (
  <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} opacity={0.5} {...unspoken} />
);
const FirmBackdrop = (props: BottomSheetBackdropProps) => <Backdrop {...props} pressBehavior="none" />;

/** Around a detached sheet. */
const GAP = Matrics.ms(15);

const styles = StyleSheet.create({
  layer: { flex: 1 },
  sheet: { borderTopLeftRadius: Matrics.ms(20), borderTopRightRadius: Matrics.ms(20) },
  round: { borderRadius: Matrics.ms(20) },
  detached: { marginHorizontal: GAP },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Matrics.ms(18),
    paddingBottom: Matrics.ms(12),
  },
  title: { flexShrink: 1, fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs16 },
});
