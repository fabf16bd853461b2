/*
 * Draws a thin dashed rule, as wide as its parent unless told otherwise, and hides it from screen
 * readers as mere decoration.
 */
import Svg, { Line } from 'react-native-svg';
import { useLook } from '../../../theme/useLook';

type DashedLineProps = { width?: number | `${number}%`; color?: string; dashArray?: readonly number[]; strokeWidth?: number };

export function DashedLine({ width = '100%', color, dashArray = [5, 5], strokeWidth = 1 }: DashedLineProps) {
  const { theme, dark } = useLook();
  // A colour given by the caller wins; otherwise it depends on the dark or light look.
  const stroke = color ?? (dark ? theme.overlay_dark_2 : '#CCCCCC');
  return (
    <Svg width={width} height={1} aria-hidden>
      <Line x1={0} y1={0} x2="100%" y2={0} stroke={stroke} strokeWidth={strokeWidth} strokeDasharray={dashArray.join(' ')} />
    </Svg>
  );
}
