import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useState } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import { RemoteImage } from './RemoteImage';
import { useAttempts } from './useAttempts';
import { DotsLoader } from '../states/DotsLoader';
import { colors, rem } from '../theme/theme';
import { useLasting } from '../time/useLasting';

export interface PhotoProps {
  uri: string;
  fit?: 'cover' | 'contain';
  style?: StyleProp<ImageStyle>;
  /**
   * What stands in the place until the picture is there: a quiet mark in rows, dots for a picture that one waits for.
   * Without it the place is left to what lies below.
   */
  sign?: 'mark' | 'dots';
}

const PATIENCE = 250;

/** A picture of the server. */
export function Photo({ sign, ...picture }: PhotoProps) {
  const { uri } = picture;
  const { attempt, fail } = useAttempts(uri);
  return sign ? (
    // Another picture begins anew.
    <SignedPhoto key={`${attempt} ${uri}`} sign={sign} {...picture} onError={fail} />
  ) : (
    <RemoteImage key={attempt} {...picture} onError={fail} />
  );
}

function SignedPhoto({ sign, uri, fit, style, onError }: PhotoProps & { onError: () => void }) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  // A picture that is there at once needs no mark, which would only flicker.
  const isSlow = useLasting(state === 'loading', PATIENCE);
  const hasSign = state === 'failed' || (state === 'loading' && (sign === 'dots' || isSlow));
  return (
    <View style={[styles.place, style as StyleProp<ViewStyle>]}>
      {hasSign && (
        <View style={styles.sign}>
          {sign === 'dots' && state === 'loading' ? (
            <DotsLoader itemLayout={styles.dot} />
          ) : (
            <FontAwesome
              name={state === 'failed' ? 'chain-broken' : 'picture-o'}
              size={rem(1.4)}
              color={colors.gray}
            />
          )}
        </View>
      )}
      {state !== 'failed' && (
        <RemoteImage
          uri={uri}
          fit={fit}
          style={StyleSheet.absoluteFill}
          onLoad={() => setState('shown')}
          onError={() => {
            setState('failed');
            onError();
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { overflow: 'hidden', backgroundColor: colors.ground },
  sign: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  dot: { backgroundColor: colors.gray },
});
