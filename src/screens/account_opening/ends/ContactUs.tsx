import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, GestureHandlerRootView, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedReaction, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { i18Key, useTranslation } from '../../../i18n';
import { ContactUsBottomSheet } from '../../../session/ContactUsBottomSheet';
import { COLORS, IMAGES, Matrics } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';

const { screenWidth, screenHeight } = Matrics;
const HEIGHT = Matrics.vs(40);
const WIDTH = Matrics.s(180);
const ICON_WIDTH = Matrics.s(40);
const SPRING = { damping: 40 };
const TOP = 100;
const BOTTOM = screenHeight - 100;
/** Milliseconds that the button stays unfolded after it was pressed. */
const UNFOLDED = 3000;
/** Milliseconds in which the end of a drag can look like a press. */
const LIFT = 200;

/** The left edge of the button at either side of the page. */
const edge = (isRight: boolean, isUnfolded: boolean) => {
  'worklet';
  if (isUnfolded) return isRight ? screenWidth - WIDTH : 0;
  return isRight ? screenWidth - (WIDTH / 2 - ICON_WIDTH) : ICON_WIDTH - WIDTH;
};

type ContactUsProps = { initialX?: number; initialY?: number };

/** A button that waits at the side of the page and can be dragged out of the way. A press unfolds it, another one opens the ways to support. */
export function ContactUs({ initialX = screenWidth - WIDTH + ICON_WIDTH, initialY = screenHeight - 100 }: ContactUsProps) {
  const { t } = useTranslation();
  const { theme, dark, brand } = useLook();
  const [isUnfolded, setIsUnfolded] = useState(false);
  const [isRight, setIsRight] = useState(initialX > screenWidth / 2);
  const [isOpen, setIsOpen] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const x = useSharedValue(initialX);
  const y = useSharedValue(initialY);
  const grip = useSharedValue({ x: 0, y: 0 });
  const dropped = useSharedValue(0);

  useEffect(() => x.set(withSpring(edge(isRight, isUnfolded), SPRING)), [isUnfolded]);
  useEffect(() => () => clearTimeout(timer.current), []);
  useAnimatedReaction(
    () => x.get() + WIDTH / 2 + 1 > screenWidth / 2,
    (right, before) => {
      if (before !== null && right !== before) scheduleOnRN(setIsRight, right);
    },
  );

  const drag = usePanGesture({
    enabled: !isUnfolded,
    onActivate: event => {
      grip.set({ x: x.get() + event.x - event.translationX, y: y.get() + event.y - event.translationY });
    },
    onUpdate: ({ translationX, translationY }) => {
      x.set(grip.get().x + translationX - WIDTH / 2);
      y.set(grip.get().y + translationY - HEIGHT / 2);
    },
    onDeactivate: ({ translationX, velocityY }) => {
      dropped.set(Date.now());
      x.set(withSpring(edge(grip.get().x + translationX > screenWidth / 2, false), SPRING));
      y.set(withSpring(Math.min(Math.max(y.get(), TOP), BOTTOM), { velocity: velocityY }));
    },
  });
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }, { translateY: y.get() }] }));

  function press() {
    if (Date.now() - dropped.get() < LIFT) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsUnfolded(false), UNFOLDED);
    if (isUnfolded) setIsOpen(true);
    else setIsUnfolded(true);
  }

  return (
    <>
      <GestureHandlerRootView pointerEvents="box-none" style={styles.layer}>
        <GestureDetector gesture={drag}>
          <Animated.View
            style={[
              styles.button,
              place,
              { backgroundColor: theme.backgroundColor },
              dark && { borderWidth: 1, borderColor: theme.overlay_dark_2 },
            ]}>
            <Touchable label={t(i18Key.CONTACT_SUPPORT)} onPress={press} style={[styles.content, isRight && styles.inverted]}>
              <Text numberOfLines={2} style={[styles.text, !isUnfolded && styles.unseen, { color: theme.fontColor }]}>
                {t(i18Key.CONTACT_SUPPORT)}
              </Text>
              <View style={styles.icon}>
                <Icon source={IMAGES.CUSTOMER_SUPPORT} size={Matrics.vs(30)} tint={brand} />
              </View>
            </Touchable>
          </Animated.View>
        </GestureDetector>
      </GestureHandlerRootView>
      <ContactUsBottomSheet isVisible={isOpen} onRequestClose={() => setIsOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 100, overflow: 'hidden' },
  button: {
    position: 'absolute',
    width: WIDTH,
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    shadowColor: COLORS.BLACK,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 6,
    elevation: 5,
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  inverted: { flexDirection: 'row-reverse' },
  text: { flex: 1, marginHorizontal: Matrics.s(3), textAlign: 'center', fontSize: Matrics.mvs(15), lineHeight: HEIGHT / 2 - 1 },
  /** Else its first letter would stand at the edge of the page. */
  unseen: { opacity: 0 },
  icon: { width: ICON_WIDTH, alignItems: 'center' },
});
