import { useVideoPlayer, VideoView } from 'expo-video';
import { StyleSheet } from 'react-native';

/** A video that plays at once, under the system's own controls. */
export function VideoPlayer({ uri }: { uri: string }) {
  const player = useVideoPlayer(uri, made => made.play());
  return (
    <VideoView
      player={player}
      contentFit="contain"
      surfaceType="textureView" // the other kind knows no rounded corners
      style={StyleSheet.absoluteFill}
    />
  );
}
