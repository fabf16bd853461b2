import { useState } from 'react';
import { Image, Platform, StyleSheet, View } from 'react-native';
import { COLORS, IMAGES, Matrics, typography } from '..';
import { Icon } from '../controls/Icon';
import { Spinner } from '../controls/Spinner';
import { Text } from '../controls/Text';
import { Touchable } from '../controls/Touchable';
import { formatTime } from './formatTime';
import { Video } from './Video';

export type CustomVideoCardProps = {
  uri?: string;
  /** A slide beside the window can't be reached by keyboard. */
  isSeen?: boolean;
  isPlaying: boolean;
  onPlayToggle: () => void;
  onEnd: () => void;
  thumbnailURL?: string;
  contentWidth: number;
  contentHeight: number;
};

/** iOS lays its own controls on a video; elsewhere the card has a button and a track. */
const HAS_SYSTEM_CONTROLS = Platform.OS === 'ios';
/** The card as a whole starts the video too. Where it has a button, that one is read aloud. */
const face = HAS_SYSTEM_CONTROLS ? { label: 'Play video' } : ({ accessible: false, focusable: false, role: 'none' } as const);
const PLAY_SIZE = Matrics.ms(50);

/** A video behind its still picture. It is fetched when the client first wants to see it. */
export function CustomVideoCard({
  uri,
  isSeen = true,
  isPlaying,
  onPlayToggle,
  onEnd,
  thumbnailURL,
  contentWidth,
  contentHeight,
}: CustomVideoCardProps) {
  const [wanted, setWanted] = useState(!thumbnailURL);
  const [{ elapsed, duration }, setTimes] = useState({ elapsed: 0, duration: 0 });
  const [loading, setLoading] = useState(false);
  if (isPlaying && !wanted) setWanted(true);

  return (
    <Touchable
      {...face}
      activeOpacity={1}
      onPress={() => isPlaying || onPlayToggle()}
      style={[styles.card, { width: contentWidth, height: contentHeight }]}>
      {thumbnailURL && <Image source={{ uri: thumbnailURL }} resizeMode="cover" style={StyleSheet.absoluteFill} />}
      {uri && wanted && <Video uri={uri} isPlaying={isPlaying} onTimes={setTimes} onLoading={setLoading} onEnd={onEnd} />}
      {HAS_SYSTEM_CONTROLS ? (
        !isPlaying && (
          <View style={[styles.layer, styles.untouched]}>
            <Icon source={IMAGES.VIDEO_PLAY} size={PLAY_SIZE} />
          </View>
        )
      ) : (
        <View style={[styles.layer, styles.dark]}>
          <Touchable label={isPlaying ? 'Pause video' : 'Play video'} focusable={isSeen} onPress={onPlayToggle} style={styles.toggle}>
            {isPlaying ? loading && <Spinner /> : <Icon source={IMAGES.VIDEO_PLAY} size={PLAY_SIZE} />}
          </Touchable>
          <View style={styles.times}>
            <Text style={styles.time}>{formatTime(elapsed)}</Text>
            <View style={styles.track}>
              <View style={[styles.fill, { width: `${duration ? (100 * elapsed) / duration : 0}%` }]} />
            </View>
            <Text style={styles.time}>{duration > 0 && formatTime(duration)}</Text>
          </View>
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: Matrics.ms(10), overflow: 'hidden', backgroundColor: COLORS.WHITE_1 },
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, alignItems: 'center', justifyContent: 'center' },
  untouched: { pointerEvents: 'none' },
  dark: { backgroundColor: COLORS.OVERLAY_DARK_20 },
  toggle: { alignItems: 'center', justifyContent: 'center', width: PLAY_SIZE, height: PLAY_SIZE },
  times: {
    position: 'absolute',
    right: Matrics.ms(12),
    bottom: Matrics.ms(8),
    left: Matrics.ms(12),
    flexDirection: 'row',
    alignItems: 'center',
    gap: Matrics.ms(8),
  },
  time: { color: COLORS.WHITE, fontSize: typography.fontSizes.fs10 },
  track: { flex: 1, height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: '#eee' },
  fill: { height: '100%', backgroundColor: COLORS.PRIMARY },
});
