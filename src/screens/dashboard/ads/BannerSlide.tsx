/*
 * Shows one slide as a video card or as a pressable picture, and keeps swipes from counting as
 * presses. The outer view passes its touches to `useTap` through `follow`, and the press handlers
 * inside are wrapped in `tapped`, which drops a press after a sideways move. Whether a video plays
 * is decided by the parent: the slide asks through `onPlay` and gets the answer back as
 * `isPlaying`.
 */
import { Image, StyleSheet, View } from 'react-native';
import { mediaAddress } from '../../../core/api/mediaAddress';
import type { AdsBannerItem } from '../../../core/utils/knowledgeCentre';
import { COLORS } from '../../../theme';
import { Touchable } from '../../../theme/controls/Touchable';
import { CustomVideoCard } from '../../../theme/video/CustomVideoCard';
import { BANNER_GAP, BANNER_RADIUS } from './sizes';
import { useTap } from './useTap';

type BannerSlideProps = {
  slide: AdsBannerItem;
  /** "1 of 3" */
  place: string;
  width: number;
  height: number;
  /** The others lie beside the window. */
  isSeen: boolean;
  isPlaying: boolean;
  /**
   * Gets the state that is wanted, not the one that is; a video that ends asks for false, without
   * `tapped`, since no finger is involved.
   */
  onPlay: (isPlaying: boolean) => void;
  onPress: (slide: AdsBannerItem) => void;
};

/** A picture that leads somewhere, or a video that plays. */
export function BannerSlide({ slide, place, width, height, isSeen, isPlaying, onPlay, onPress }: BannerSlideProps) {
  const { follow, tapped } = useTap();
  const uri = mediaAddress(slide.BannerName);
  // Only the content is narrower. The page around it keeps the full `width`, because the carousel
  // moves by whole widths.
  const size = { width: width - BANNER_GAP, height };

  return (
    <View {...follow} style={[styles.page, { width }]}>
      {slide.BannerType === 'VIDEO' ? (
        <CustomVideoCard
          uri={uri}
          thumbnailURL={mediaAddress(slide.Thumbnail)}
          contentWidth={size.width}
          contentHeight={size.height}
          isSeen={isSeen}
          isPlaying={isPlaying}
          onPlayToggle={tapped(() => onPlay(!isPlaying))}
          onEnd={() => onPlay(false)}
        />
      ) : (
        <Touchable
          label={`Banner ${place}`}
          focusable={isSeen}
          activeOpacity={1} // a swipe begins as a press
          onPress={tapped(() => onPress(slide))}
          style={[styles.card, size]}>
          {uri && <Image source={{ uri }} resizeMode="cover" style={StyleSheet.absoluteFill} />}
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  card: { borderRadius: BANNER_RADIUS, overflow: 'hidden', backgroundColor: COLORS.WHITE_1 },
});
