import { Matrics, typography } from '../../../theme';

/** The caption of every kind of row, as high with the star of a required one as without: rows side by side stay level. */
export const rowLabel = { marginBottom: Matrics.ms(5), lineHeight: Matrics.ms(19), fontSize: typography.fontSizes.fs12 };
