/** `AppTheme`: everything a style is made of. */
export { COLORS } from './colors';
export { CONST } from './constants';
export { IMAGES } from './images';
export { InternetCheck } from './InternetCheck';
export { Matrics } from './metrics';
export { setHeader } from './setHeader';
export { ApplicationStyle } from './styles';
export { typography } from './typography';
