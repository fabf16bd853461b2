/*
 * Picks a change's colour: crimson below zero, otherwise green.
 */
import { COLORS } from '../../../theme/colors';

export const gainColor = (percent: number) => (percent < 0 ? COLORS.CRIMSON_1 : COLORS.GREEN);
