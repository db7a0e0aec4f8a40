import { useEffect, useRef } from 'react';

import type { VideoSurfaceProps } from './types';

export function VideoSurface({ source, isPlaying, onLoad, onEnd, isAmbient }: VideoSurfaceProps) {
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
      muted={isAmbient}
      loop={isAmbient}
      preload="metadata"
      onLoadedMetadata={({ currentTarget }) => onLoad?.(currentTarget.duration)}
      onEnded={({ currentTarget }) => {
        currentTarget.currentTime = 0;
        onEnd?.();
      }}
      style={isAmbient ? filling : frame}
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
const filling = { ...frame, objectFit: 'cover' } as const;
