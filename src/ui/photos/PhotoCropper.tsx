import { useEffect, useRef, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { photos, type Photo } from '@/platform/photos';

import { Button } from '../buttons/Button';
import { cropSquare } from './cropSquare';
import { tellUnreadable } from './tellUnreadable';
import { DotsLoader } from '../states/DotsLoader';
import { Text } from '../texts/Text';
import { colors, screen, sizes, spaces } from '../theme/theme';
import { TopWindow } from '../windows/TopWindow';
import { useLeftScreen } from '../windows/useLeftScreen';
import { pulledOnly } from '../gestures/pulledOnly';
import { usePanZoom } from '../gestures/usePanZoom';

export interface CropSettings {
  width: number;
  height: number;
  cropperChooseText: string;
  cropperCancelText: string;
  cropperToolbarTitle: string;
}

interface Props {
  path: string;
  settings: CropSettings;
  /** Receives nothing when the user turns back, or when the picture can't be read. */
  onDone: (photo?: Photo) => void;
}

const WINDOW = Math.min(screen.width, screen.height * 0.7);
const MAX_SCALE = 5;

interface Size {
  width: number;
  height: number;
}

/** The user places a picture behind a square window; what shows there becomes the photo. */
export function PhotoCropper({ path, settings, onDone }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const [picture, setPicture] = useState<Size>();
  const [isBusy, setBusy] = useState(false);
  const frame = useRef<View>(null);

  useLeftScreen(() => onDone());
  const finish = useRef(onDone);
  useEffect(() => {
    // The size as it is drawn: a camera's file may lie on its side.
    Image.getSize(
      path,
      (width, height) => setPicture({ width, height }),
      () => {
        tellUnreadable();
        finish.current();
      },
    );
  }, [path]);

  const cover = picture ? WINDOW / Math.min(picture.width, picture.height) : 0;
  const content = { width: (picture?.width ?? 0) * cover, height: (picture?.height ?? 0) * cover };
  const hand = usePanZoom({
    frame: { width: WINDOW, height: WINDOW },
    content,
    maxScale: MAX_SCALE,
    frameRef: frame,
  });

  const choose = async () => {
    if (!picture) return;
    setBusy(true);
    const square = cropSquare(hand.getPlace(), WINDOW, picture);
    const photo = await photos.crop(path, square, settings.width, settings.height).catch(tellUnreadable);
    onDone(photo);
  };

  return (
    <TopWindow label={settings.cropperToolbarTitle} onBack={() => onDone()}>
      <View style={[styles.page, { paddingTop: top + spaces.l, paddingBottom: bottom + spaces.l }]}>
        <Text kind="h3" centered color={colors.white}>
          {settings.cropperToolbarTitle}
        </Text>
        <View style={styles.middle}>
          <View
            ref={frame}
            role="img"
            tabIndex={0}
            aria-label={settings.cropperToolbarTitle}
            style={[styles.window, pulledOnly]}
            testID="cropper"
            {...hand.handlers}
          >
            {picture ? (
              <Animated.Image
                source={{ uri: path }}
                resizeMethod="resize"
                style={[content, { transform: hand.transform }]}
              />
            ) : (
              <DotsLoader />
            )}
            <View style={styles.shade} />
            <View style={styles.frame} />
          </View>
        </View>
        <View style={styles.buttons}>
          <Button
            kind="lightOutlined"
            title={settings.cropperCancelText}
            width="48%"
            onPress={() => onDone()}
          />
          <Button
            title={settings.cropperChooseText}
            width="48%"
            loading={isBusy}
            disabled={!picture}
            onPress={choose}
            testID="btn_cropper_choose"
          />
        </View>
      </View>
    </TopWindow>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#15191b' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  window: {
    width: WINDOW,
    height: WINDOW,
    alignItems: 'center',
    justifyContent: 'center',
    outlineWidth: 0,
  } as object,
  // What lies outside the window stays in sight, darkened. A border, because Android 8 draws no shadows around a box.
  shade: {
    position: 'absolute',
    inset: -screen.height,
    pointerEvents: 'none',
    borderWidth: screen.height,
    borderColor: 'rgba(21, 25, 27, 0.7)',
  },
  frame: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    borderWidth: 2,
    borderColor: colors.white,
  },
  buttons: {
    minHeight: sizes.touch,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: spaces.l,
  },
});
