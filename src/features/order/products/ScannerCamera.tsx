import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { CodeScanner } from '@/platform/codeScanner';
import { links } from '@/platform/links';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { Text } from '@/ui/texts/Text';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';
import { hasPhotoAccess } from '@/ui/photos/usePhotoAccess';

import { DataMatrixMark } from './DataMatrixMark';
import { ScanFrameMask } from './ScanFrameMask';

/** What the camera sees, with a frame for the code. Without a camera the code can still be typed. */
export function ScannerCamera({ onRead }: { onRead: (text: string) => void }) {
  const [access, setAccess] = useState<'asking' | 'granted' | 'none'>('asking');
  const [hasTorch, setTorch] = useState(false);

  useEffect(() => {
    let isCurrent = true;
    void hasPhotoAccess('camera').then((isGranted) => {
      if (isCurrent) setAccess(isGranted ? 'granted' : 'none');
    });
    return () => {
      isCurrent = false;
    };
  }, []);

  if (access !== 'granted') {
    return (
      <View style={[styles.camera, styles.empty]}>{access === 'asking' ? <DotsLoader /> : <NoCamera />}</View>
    );
  }
  return (
    <View style={styles.camera}>
      <CodeScanner hasTorch={hasTorch} onRead={onRead} onUnavailable={() => setAccess('none')} />
      <ScanFrameMask>
        <Touchable
          role="switch"
          aria-checked={hasTorch}
          feedback="fade"
          onPress={() => setTorch(!hasTorch)}
          style={styles.torch}
          testID="btn_torch"
        >
          <MaterialIcons name={hasTorch ? 'flash-off' : 'flash-on'} size={rem(2)} color={colors.white} />
        </Touchable>
        <Text bold centered color={colors.white}>
          {`${t('order.qr_scan')}  `}
          <DataMatrixMark size={rem(1.2)} color={colors.white} />
          {t('order.qr_scan_check')}
        </Text>
      </ScanFrameMask>
    </View>
  );
}

const NoCamera = () => (
  <>
    <MaterialIcons name="no-photography" size={rem(3)} color={colors.white} />
    <Touchable feedback="fade" onPress={() => void links.openSettings()} style={styles.settings}>
      <Text bold centered color={colors.white}>
        {t('permission_modals.camera_title')}
      </Text>
    </Touchable>
  </>
);

const styles = StyleSheet.create({
  camera: { flex: 1, overflow: 'hidden', backgroundColor: '#20282b' },
  empty: { alignItems: 'center', justifyContent: 'center', gap: spaces.m },
  settings: { minHeight: sizes.touch, justifyContent: 'center', paddingHorizontal: spaces.xl },
  torch: {
    alignSelf: 'flex-end',
    width: sizes.touch,
    height: sizes.touch,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
