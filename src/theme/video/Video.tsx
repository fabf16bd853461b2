import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { REWIND, type VideoProps } from './VideoProps';

/** The video alone. iOS lays its own controls on it. */
export function Video({ uri, isPlaying, onTimes, onLoading, onEnd }: VideoProps) {
  const player = useVideoPlayer(uri, made => {
    made.timeUpdateEventInterval = 0.25;
  });

  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
  }, [player, isPlaying]);

  useEventListener(player, 'timeUpdate', ({ currentTime }) => onTimes({ elapsed: currentTime, duration: player.duration }));
  useEventListener(player, 'statusChange', ({ status }) => {
    onLoading(status === 'loading');
    if (status === 'error') onEnd();
  });
  useEventListener(player, 'playToEnd', () => {
    player.pause(); // Android would play on from the start
    player.seekBy(-player.currentTime);
    onTimes({ elapsed: 0, duration: player.duration });
    setTimeout(onEnd, REWIND);
  });

  return (
    <VideoView
      player={player}
      nativeControls={Platform.OS === 'ios'}
      contentFit="cover"
      surfaceType="textureView" // the other kind knows no rounded corners
      style={StyleSheet.absoluteFill}
    />
  );
}
