export type VideoProps = {
  uri: string;
  isPlaying: boolean;
  /** In seconds; the duration is 0 until it is known. */
  onTimes: (times: { elapsed: number; duration: number }) => void;
  /** It should play, and waits for the network. */
  onLoading: (loading: boolean) => void;
  /** It was played through, or can't be played. */
  onEnd: () => void;
};

/** The picture of the start is back before anybody is told of the end. */
export const REWIND = 100;
