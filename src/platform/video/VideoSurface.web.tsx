import { useEffect, useRef } from 'react';

import type { VideoSurfaceProps } from './types';

export function VideoSurface({ source, isPlaying, onLoad, onEnd }: VideoSurfaceProps) {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    // A browser that can't play it leaves the first picture.
    if (isPlaying) video.current?.play().catch(() => undefined);
    else video.current?.pause();
  }, [isPlaying, source]);
  return (
    <video
      ref={video}
      src={source}
      playsInline
      preload="metadata"
      onLoadedMetadata={({ currentTarget }) => onLoad(currentTarget.duration)}
      onEnded={({ currentTarget }) => {
        currentTarget.currentTime = 0;
        onEnd();
      }}
      style={frame}
    />
  );
}

const frame = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  objectFit: 'contain',
} as const;
