import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatSecToMinAndSec } from '@/core/time/time';
import { VideoSurface } from '@/platform/video/VideoSurface';

import { Touchable } from '../buttons/Touchable';
import { Text } from '../texts/Text';
import { colors, rem, spaces } from '../theme/theme';

interface Props {
  /** A file of the device, or an address. */
  source: string;
  onPlayingChange?: (isPlaying: boolean) => void;
  testID?: string;
}

/** A video that fills its parent. A tap plays it, another one stops it. */
export function VideoPlayer({ source, onPlayingChange, testID }: Props) {
  const [isPlaying, setPlaying] = useState(false);
  const [duration, setDuration] = useState(0);
  const play = (next: boolean) => {
    setPlaying(next);
    onPlayingChange?.(next);
  };
  return (
    <View style={styles.frame}>
      <VideoSurface
        key={source}
        source={source}
        isPlaying={isPlaying}
        onLoad={setDuration}
        onEnd={() => play(false)}
      />
      <Touchable
        feedback="fade"
        aria-pressed={isPlaying}
        onPress={() => play(!isPlaying)}
        style={styles.cover}
        testID={testID}
      >
        {isPlaying ? (
          <Text bold color={colors.white} style={styles.duration}>
            {formatSecToMinAndSec(duration)}
          </Text>
        ) : (
          <View style={styles.sign}>
            <MaterialIcons name="play-arrow" size={rem(2.4)} color={colors.white} />
          </View>
        )}
      </Touchable>
    </View>
  );
}

const SIGN = rem(3.4);

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, backgroundColor: '#000', overflow: 'hidden' },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  sign: {
    width: SIGN,
    height: SIGN,
    borderRadius: SIGN / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  duration: { position: 'absolute', left: spaces.m, bottom: spaces.s },
});
