/*
 * Wraps its children in a view with a shadow that has no offset, so it spreads equally to all
 * sides.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '../colors';
import { CONST } from '../constants';
import { ApplicationStyle } from '../styles';

/**
 * `distance` is the blur radius in pixels; `style` comes last and can override the shadow.
 */
export type SoftShadowProps = { distance?: number; style?: StyleProp<ViewStyle>; children: ReactNode };

/** The faint, even shadow around cards and the tab bar. */
export const SoftShadow = ({ distance = CONST.SHADOW_DISTANCE, style, children }: SoftShadowProps) => (
  <View style={[ApplicationStyle.mainShadowView, { boxShadow: `0 0 ${distance}px ${COLORS.OVERLAY_DARK_10}` }, style]}>{children}</View>
);
