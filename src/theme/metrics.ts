import { Dimensions, Platform, StatusBar } from 'react-native';
import { frameOf } from './frame';

// Measured once: turning the device or resizing the window later changes no size.
const window = frameOf(Dimensions.get('window'));
const screenWidth = Math.min(window.width, window.height);
const screenHeight = Math.max(window.width, window.height);

// The phone on which the lengths of the styles were designed.
const DESIGN = { width: 375, height: 812 };
/** How far moderate sizes follow the screen: half of the way, so that texts neither shrink nor swell. */
const MODERATION = 0.5;

const s = (size: number) => (screenWidth / DESIGN.width) * size;
const vs = (size: number) => (screenHeight / DESIGN.height) * size;
const ms = (size: number) => size + (s(size) - size) * MODERATION;
const mvs = (size: number) => size + (vs(size) - size) * MODERATION;
/** Whole numbers that follow the height of the screen, also when a tablet lies as the app starts. */
const scale = (size: number) => Math.round((screenHeight / (screenHeight === 812 ? 800 : 680)) * size);

const isIPhoneX = () =>
  Platform.OS === 'ios' && !Platform.isPad && !Platform.isTV && [812, 896].some(side => side === window.width || side === window.height);

const statusBarHeight = Platform.select({ ios: isIPhoneX() ? 44 : 25, android: StatusBar.currentHeight ?? 0, default: 0 });

/** The screen's size, and lengths that follow it: `s` its width, `vs` its height, `ms` and `mvs` half as strongly. */
export const Matrics = { screenWidth, screenHeight, statusBarHeight, isIPhoneX, s, vs, ms, mvs, scale };
