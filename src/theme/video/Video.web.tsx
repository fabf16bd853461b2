import { useEffect, useRef, type CSSProperties } from 'react';
import { REWIND, type VideoProps } from './VideoProps';

/** The video alone. */
export function Video({ uri, isPlaying, onTimes, onLoading, onEnd }: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    if (!isPlaying) return video.current?.pause();
    // Stopped before it could begin, it ends with an AbortError.
    video.current?.play().catch(error => error.name !== 'AbortError' && onEnd());
  }, [isPlaying]);

  const tell = () => onTimes({ elapsed: video.current!.currentTime, duration: video.current!.duration || 0 });
  return (
    <video
      ref={video}
      src={uri}
      playsInline
      style={cover}
      onLoadStart={() => onLoading(true)}
      onWaiting={() => onLoading(true)}
      onPlaying={() => onLoading(false)}
      onLoadedMetadata={tell}
      onTimeUpdate={tell}
      onError={onEnd}
      onEnded={() => {
        video.current!.currentTime = 0;
        setTimeout(onEnd, REWIND);
      }}
    />
  );
}

const cover: CSSProperties = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' };
