import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';

export { cubicBezier } from 'react-native-reanimated';

/** A view whose keyframes run beside the script: on the phone's own thread, in the browser's style engine. */
export const AnimatedView = Animated.View;

export const keyframes = (frames: object) => ({ animationName: frames as CSSAnimationKeyframes });
