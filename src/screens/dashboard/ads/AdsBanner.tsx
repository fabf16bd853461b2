import { memo, useEffect, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { mediaAddress } from '../../../core/api/mediaAddress';
import type { AdsBannerItem, AdsBannerRecord } from '../../../core/utils/knowledgeCentre';
import { COLORS, Matrics } from '../../../theme';
import { frameOf } from '../../../theme/frame';
import { redirectionHandle } from './redirectionHandle';
import { BANNER_GAP, BANNER_RADIUS, DOTS_HEIGHT } from './sizes';

export type AdsBannerProps = {
  data?: AdsBannerRecord | null;
  containerStyle?: StyleProp<ViewStyle>;
  /** Else the screen's. */
  contentWidth?: number;
  contentHeight?: number;
  /** Something else comes first: until then the banner only shows its first picture. */
  isHeld?: boolean;
  /** The banner stands in a pop-up, which closes before a slide leads anywhere. */
  onCloseModal?: () => void;
  /** Starts the statement import. */
  onPressMFC?: () => void;
};

/** So long a closing pop-up stays in the way. */
const CLOSING = 500;

const stillOf = ({ BannerType, BannerName, Thumbnail }: AdsBannerItem) => mediaAddress(BannerType === 'VIDEO' ? Thumbnail : BannerName);

type Carousel = typeof import('./BannerCarousel').BannerCarousel;
let BannerCarousel: Carousel | undefined;

/**
 * The distributor's slides in one place of the dashboard. Carousel and video load with the first of them; its picture
 * stands there already.
 */
export const AdsBanner = memo(function AdsBanner({
  data,
  containerStyle,
  contentWidth,
  contentHeight = Matrics.ms(150),
  isHeld = false,
  onCloseModal,
  onPressMFC,
}: AdsBannerProps) {
  const window = frameOf(useWindowDimensions());
  const width = contentWidth ?? window.width;
  const slides = data?.banner_content ?? [];
  const empty = slides.length === 0;
  const [, setLoaded] = useState(BannerCarousel !== undefined);

  useEffect(() => {
    if (empty || isHeld || BannerCarousel) return;
    import('./BannerCarousel').then(
      module => {
        ({ BannerCarousel } = module);
        setLoaded(true);
      },
      () => {}, // the picture stays; the next banner tries again
    );
  }, [empty, isHeld]);

  const onPressCardItem = (slide: AdsBannerItem) => {
    if (!onCloseModal) return redirectionHandle(slide, onPressMFC);
    onCloseModal();
    setTimeout(redirectionHandle, CLOSING, slide, onPressMFC);
  };

  if (empty) return null;
  const height = contentHeight + (slides.length > 1 ? DOTS_HEIGHT : 0);
  return (
    <View style={[{ width, height }, containerStyle]}>
      {BannerCarousel && !isHeld ? (
        <BannerCarousel slides={slides} width={width} height={contentHeight} onPressCardItem={onPressCardItem} />
      ) : (
        <View style={[styles.awaited, { height: contentHeight }]}>
          <Image source={{ uri: stillOf(slides[0]) }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  awaited: { marginHorizontal: BANNER_GAP / 2, borderRadius: BANNER_RADIUS, overflow: 'hidden', backgroundColor: COLORS.WHITE_1 },
});
