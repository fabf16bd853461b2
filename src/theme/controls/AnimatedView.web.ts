import { View } from 'react-native';

/** A view whose keyframes run beside the script: on the phone's own thread, in the browser's style engine. */
export const AnimatedView = View;

export const keyframes = (frames: object): object => ({ animationKeyframes: frames });

export const cubicBezier = (...points: [number, number, number, number]) => `cubic-bezier(${points.join()})`;
