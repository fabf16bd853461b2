import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ADS_BANNER_HEIGHT, ADS_MODAL_HEIGHT_POSITION, type AdsBannerRecord } from '../../../core/utils/knowledgeCentre';
import { COLORS, IMAGES, Matrics } from '../../../theme';
import { IconButton } from '../../../theme/controls/IconButton';
import { LayerWindow } from '../../../theme/controls/LayerWindow';
import { useFade } from '../../../theme/controls/useFade';
import { frameOf } from '../../../theme/frame';
import { useLook } from '../../../theme/useLook';
import { AdsBanner } from './AdsBanner';

type AdsModalProps = {
  isVisible: boolean;
  /** The pop-up's banner. */
  data?: AdsBannerRecord | null;
  onClose: () => void;
  modalheight?: number;
};

const MARGIN = Matrics.ms(25);
const FOOT = Matrics.ms(50);
const CROSS = Matrics.ms(30);
/** Small phones would get a card of no height. */
const LOWEST = FOOT + ADS_BANNER_HEIGHT.Large;

/** A banner that greets the client above the dashboard. */
export const AdsModal = memo(function AdsModal({ isVisible, data, onClose, modalheight = ADS_MODAL_HEIGHT_POSITION.Large }: AdsModalProps) {
  const onDashboard = useIsFocused();
  const { progress, present } = useFade(isVisible && Boolean(data), 300);
  const [banner, setBanner] = useState(data); // stays while the pop-up goes
  if (data && data !== banner) setBanner(data);

  // A banner that was taken away closes the pop-up too, and then its owner must know.
  const tellGone = useEffectEvent(onClose);
  useEffect(() => {
    if (present) return () => tellGone();
  }, [present]);

  if (!present || !onDashboard) return null;
  return (
    <LayerWindow label="Banner" onClose={onClose}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.veil, { opacity: progress }]} />
      <View style={styles.middle}>
        <Card data={banner} height={modalheight} progress={progress} onClose={onClose} />
      </View>
    </LayerWindow>
  );
});

type CardProps = Pick<AdsModalProps, 'data' | 'onClose'> & { height: number; progress: Animated.Value };

/** As high as it is asked to be, where the window has the room. */
function Card({ data, height: wanted, progress, onClose }: CardProps) {
  const { theme } = useLook();
  const { top, bottom } = useSafeAreaInsets();
  const window = frameOf(useWindowDimensions());
  const width = window.width - MARGIN;
  const height = Math.min(Math.max(wanted, LOWEST), window.height - top - bottom - 2 * CROSS);
  const appearing = { opacity: progress, transform: [{ scale: progress }] };
  return (
    <Animated.View style={[styles.card, { width, height, backgroundColor: theme.backgroundCard }, appearing]}>
      <AdsBanner data={data} onCloseModal={onClose} contentWidth={width} contentHeight={height - FOOT} />
      <IconButton label="Close" source={IMAGES.CANCEL} size={CROSS} style={styles.disc} onPress={onClose} buttonStyle={styles.cross} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: COLORS.OVERLAY_DARK_40 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: { justifyContent: 'center', borderRadius: Matrics.ms(12) },
  // The cross is drawn in lines, and lies on whatever the banner shows.
  disc: { borderRadius: CROSS / 2, backgroundColor: COLORS.WHITE },
  cross: { position: 'absolute', top: -15, right: -4 },
});
