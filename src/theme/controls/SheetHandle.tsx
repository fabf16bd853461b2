import { BottomSheetHandle, type BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

/** The package calls the parts of a sheet sliders and buttons. To a screen reader and to the keyboard they are nothing. */
export const unspoken = { accessible: false, accessibilityRole: null, accessibilityLabel: null } as const;

/** The short line by which a sheet is drawn. */
export const SheetHandle = (props: ComponentProps<typeof BottomSheetHandle>) => (
  <BottomSheetHandle {...props} {...unspoken} accessibilityHint={null} />
);

/** What a sheet is drawn on. */
export const SheetBack = ({ style, pointerEvents }: BottomSheetBackgroundProps) => <View pointerEvents={pointerEvents} style={style} />;
