import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useRef, useState } from 'react';
import {
  Animated,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
  type GestureResponderEvent,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/core/texts/i18n';

import { Carousel } from './Carousel';
import { RemoteImage } from './RemoteImage';
import { DotsLoader } from '../states/DotsLoader';
import { colors, rem, screen, sizes, spaces } from '../theme/theme';
import { TopWindow } from '../windows/TopWindow';
import { Touchable } from '../buttons/Touchable';
import { usePanZoom } from '../gestures/usePanZoom';

interface Props {
  /** The addresses of the pictures. */
  images: readonly string[];
  initialIndex?: number;
  onClose: () => void;
}

/** Pictures over the whole screen, fitted, with a closer look by two fingers, two taps or the mouse's wheel. */
export function ImageViewer({ images, initialIndex, onClose }: Props) {
  const { top } = useSafeAreaInsets();
  const height = useWindowDimensions().height;
  const [isHeld, setHeld] = useState(false);
  return (
    <TopWindow onBack={onClose}>
      <View accessibilityViewIsModal onAccessibilityEscape={onClose} style={styles.page}>
        <View style={[styles.close, { top: top + spaces.s }]}>
          <Touchable
            aria-label={t('common.close')}
            feedback="fade"
            onPress={onClose}
            style={styles.button}
            testID="btn_image_close"
          >
            <FontAwesome name="close" size={rem(1.1)} color={colors.white} />
          </Touchable>
        </View>
        <Carousel
          lazy
          loop
          isHeld={isHeld}
          count={images.length}
          initialIndex={initialIndex}
          width={screen.width}
          height={height}
          dotColor="rgba(255, 255, 255, 0.35)"
          renderPage={(index) => (
            <Picture uri={images[index]} width={screen.width} height={height} onHold={setHeld} />
          )}
        />
      </View>
    </TopWindow>
  );
}

interface PictureProps {
  uri: string;
  width: number;
  height: number;
  /** Whether fingers grow or move the picture, and not the row of them. */
  onHold: (isHeld: boolean) => void;
}

function Picture({ uri, width, height, onHold }: PictureProps) {
  const frame = useRef<View>(null);
  const [natural, setNatural] = useState({ width, height });
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const fit = Math.min(width / natural.width, height / natural.height);
  const hand = usePanZoom({
    frame: { width, height },
    content: { width: natural.width * fit, height: natural.height * fit },
    maxScale: 5,
    sharesTouches: true,
    frameRef: frame,
  });
  const tellHold = (fingers: number) => onHold(fingers > 1 || hand.getPlace().scale > 1);
  const countFingers = ({ nativeEvent }: GestureResponderEvent) => tellHold(nativeEvent.touches.length);
  return (
    <View
      ref={frame}
      onTouchStart={countFingers}
      onTouchEnd={countFingers}
      style={[styles.picture, { width, height }]}
      {...hand.handlers}
    >
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => {
          hand.tap();
          tellHold(0);
        }}
      >
        <Animated.View style={{ width, height, transform: hand.transform }}>
          <RemoteImage
            uri={uri}
            fit="contain"
            onLoad={(size) => {
              setState('shown');
              setNatural(size);
            }}
            onError={() => setState('failed')}
          />
        </Animated.View>
      </Pressable>
      {state !== 'shown' && (
        <View style={styles.over}>
          {state === 'loading' ? (
            <DotsLoader itemLayout={styles.dot} />
          ) : (
            <FontAwesome name="chain-broken" size={rem(3)} color="rgba(255, 255, 255, 0.5)" />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#0d1012' },
  close: { position: 'absolute', zIndex: 1, right: spaces.s },
  button: {
    width: sizes.touch,
    height: sizes.touch,
    borderRadius: sizes.touch / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(90, 100, 105, 0.55)',
  },
  picture: { overflow: 'hidden' },
  over: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  dot: { backgroundColor: colors.white },
});
