import { StyleSheet, type ViewStyle } from 'react-native';
import { COLORS } from './colors';
import { Matrics } from './metrics';

/** A drop shadow; every value has a default. */
const shadow = (offset?: readonly number[], opacity?: number, radius?: number, elevation?: number): ViewStyle => ({
  shadowColor: COLORS.BLACK,
  shadowOffset: { width: Matrics.s(offset?.[0] ?? 0), height: Matrics.vs(offset?.[1] ?? 2) },
  shadowOpacity: opacity ?? 0.2,
  shadowRadius: Matrics.mvs(radius ?? 5),
  elevation: elevation ?? 4,
});

const sheet = StyleSheet.create({
  wrapper: { flex: 1, backgroundColor: COLORS.WHITE },
  backIcon: { width: Matrics.ms(18), height: Matrics.ms(18), tintColor: COLORS.WHITE },
  shadowUp: {
    shadowColor: COLORS.BLACK,
    shadowOffset: { width: Matrics.s(0), height: Matrics.vs(5) },
    shadowRadius: Matrics.mvs(20),
    shadowOpacity: 0.2,
    elevation: Matrics.vs(15),
  },
  mainShadowView: { borderRadius: Matrics.ms(10), width: '100%' },
});

export const ApplicationStyle = { ...sheet, shadow };
