import { Matrics } from '../../../theme/metrics';

/** A slide is this much narrower than its place. */
export const BANNER_GAP = Matrics.ms(20);
export const BANNER_RADIUS = Matrics.ms(10);
/** The dots are small; the room around them is for the finger. */
export const DOTS_HEIGHT = Matrics.ms(26);
