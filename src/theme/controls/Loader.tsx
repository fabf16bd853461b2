import { useRef, type ComponentRef } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Validator } from '../../core/utils/Validator';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS } from '../colors';
import { Matrics } from '../metrics';
import { ApplicationStyle } from '../styles';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { AnimatedView, keyframes } from './AnimatedView';
import { Text } from './Text';
import { useKeysHeld } from './useKeysHeld';

export type LoaderProps = {
  visible?: boolean;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  backgroundColor?: string;
};

/** Covers its parent while a request runs: nothing under it can be used, from the first moment. Its picture spares a client the short waits. */
export const Loader = ({ visible = false, ...rest }: LoaderProps) => (visible ? <Veil {...rest} /> : null);

function Veil({ label, labelStyle, style, backgroundColor }: LoaderProps) {
  const { theme, accent } = useLook();
  const { t } = useTranslation();
  const veil = useRef<ComponentRef<typeof View>>(null);
  useKeysHeld(veil);

  return (
    <View ref={veil} style={[styles.veil, style]}>
      <AnimatedView style={[StyleSheet.absoluteFill, styles.late, { backgroundColor: backgroundColor || COLORS.OVERLAY_DARK_30 }]} />
      <AnimatedView role="status" style={[styles.card, styles.late, { backgroundColor: theme.loaderCard }]}>
        <ActivityIndicator size={Validator.isIPad() ? 'large' : 'small'} color={accent} />
        <Text style={[styles.label, labelStyle, { color: theme.fontColor }]}>{label || t(i18Key.LOADER)}</Text>
      </AnimatedView>
    </View>
  );
}

const late = {
  ...keyframes({ from: { opacity: 0 }, to: { opacity: 1 } }),
  animationDelay: '250ms',
  animationDuration: '150ms',
  animationFillMode: 'both',
};

const styles = StyleSheet.create({
  late: late as object,
  veil: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 1000, alignItems: 'center', justifyContent: 'center' },
  card: {
    ...ApplicationStyle.shadow(),
    flexDirection: 'row',
    alignItems: 'center',
    height: Matrics.mvs(55),
    maxWidth: '90%',
    paddingHorizontal: Matrics.s(20),
    borderRadius: Matrics.mvs(6),
  },
  label: { flexShrink: 1, marginLeft: Matrics.s(8), fontSize: typography.fontSizes.fs10 },
});
