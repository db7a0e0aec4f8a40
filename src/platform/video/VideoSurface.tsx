import { useEvent, useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import type { VideoSurfaceProps } from './types';

/** A video without any controls. It sounds also when the phone is silenced. */
export function VideoSurface({ source, isPlaying, onLoad, onEnd }: VideoSurfaceProps) {
  const player = useVideoPlayer(source);
  const { status } = useEvent(player, 'statusChange', { status: player.status });
  const isReady = status === 'readyToPlay';

  useEventListener(player, 'sourceLoad', ({ duration }) => onLoad(duration));
  useEventListener(player, 'playToEnd', () => {
    player.seekBy(-player.duration);
    onEnd();
  });
  useEffect(() => {
    if (isPlaying && isReady) player.play();
    else player.pause();
  }, [player, isPlaying, isReady]);

  return (
    <VideoView player={player} nativeControls={false} contentFit="contain" style={StyleSheet.absoluteFill} />
  );
}
