import { useEvent, useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import type { VideoSurfaceProps } from './types';

/** A video without any controls. It sounds also when the phone is silenced. */
export function VideoSurface({ source, isPlaying, onLoad, onEnd, isAmbient = false }: VideoSurfaceProps) {
  const player = useVideoPlayer(source, (created) => {
    created.loop = isAmbient;
    created.muted = isAmbient;
  });
  const { status } = useEvent(player, 'statusChange', { status: player.status });
  const isReady = status === 'readyToPlay';

  useEventListener(player, 'sourceLoad', ({ duration }) => onLoad?.(duration));
  useEventListener(player, 'playToEnd', () => {
    if (isAmbient) return;
    player.seekBy(-player.duration);
    onEnd?.();
  });
  useEffect(() => {
    if (isPlaying && isReady) player.play();
    else player.pause();
  }, [player, isPlaying, isReady]);

  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit={isAmbient ? 'cover' : 'contain'}
      style={StyleSheet.absoluteFill}
    />
  );
}
