/*
 * Shows an item's banner with a play button, and puts the video player in its place once that is
 * pressed. Mounting `VideoPlayer` is what starts playback, so the player must not be drawn before
 * the press.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { mediaAddress } from '../../../core/api/mediaAddress';
import type { KCContentItem } from '../../../core/api/families/content';
import { COLORS, IMAGES, Matrics } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Touchable } from '../../../theme/controls/Touchable';
import { VideoPlayer } from './VideoPlayer';

/** An item's video behind its picture. It is fetched when the client starts it. */
export function ItemVideo({ item: { content, mainMedia } }: { item: KCContentItem }) {
  // Goes to true and stays so until the component is unmounted; pausing is left to the player's
  // own controls.
  const [isStarted, setStarted] = useState(false);
  // Without an address the picture stays, even after a press, as the player needs a `uri`.
  const uri = mediaAddress(mainMedia?.Filename);
  return (
    <View style={styles.frame}>
      {isStarted && uri ? (
        <VideoPlayer uri={uri} />
      ) : (
        <Touchable label="Play video" onPress={() => setStarted(true)} style={styles.face}>
          <Image source={{ uri: mediaAddress(content.BannerImage) }} resizeMode="cover" style={StyleSheet.absoluteFill} />
          <Icon source={IMAGES.VIDEO_PLAY} size={Matrics.ms(50)} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', aspectRatio: 16 / 9, borderRadius: Matrics.ms(10), overflow: 'hidden', backgroundColor: COLORS.BLACK },
  face: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
