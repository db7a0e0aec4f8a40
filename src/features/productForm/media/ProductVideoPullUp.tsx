import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { device } from '@/platform/device';
import { dialogs } from '@/platform/dialogs';
import { photos } from '@/platform/photos';
import type { PickedVideo } from '@/store/products/types';
import { tellPickerFailure } from '@/ui/photos/tellPickerFailure';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { findVideoFault } from './findVideoFault';

interface Props {
  onVideo: (video: PickedVideo) => void;
  /** Where it goes on when the sheet has left. */
  onFinish?: () => void;
}

const UID = PullUp.UID.PRODUCT_FORM_VIDEO_SELECTOR;

/** Says what a product's video should be like, and lets the user pick one. */
export function ProductVideoPullUp({ onVideo, onFinish }: Props) {
  const { hide } = usePullUp();
  const [isPicking, setPicking] = useState(false);
  const pick = async () => {
    // An iPhone converts what was chosen, which takes a while. A browser may never tell that its chooser was closed.
    setPicking(!device.isBrowser);
    // Nothing is picked when the user turns back.
    const video = await photos.pickVideo().catch(tellPickerFailure);
    setPicking(false);
    if (!video) return;
    const fault = findVideoFault(video);
    if (fault) {
      dialogs.alert(t('product.video_error_title'), t(fault));
      return;
    }
    onVideo({ path: video.path, mime: video.mime, size: video.size });
    void hide(UID).then(onFinish);
  };
  return (
    <PullUp.Component
      uid={UID}
      isFilled
      isFetching={isPicking}
      submitTitle={t('product.video_warn_modal_btn')}
      onSubmit={() => void pick()}
      submitTestID="btn_video_pick"
    >
      <PullUp.Page title={t('product.video_warn_modal_title')}>
        <Text color={colors.quietText}>{t('product.video_warn_modal_desc')}</Text>
        <View style={styles.advice}>
          <View style={styles.tile}>
            <MaterialIcons name="videocam" size={rem(1.8)} color={colors.greenText} />
          </View>
          <Text kind="d2" color={colors.error} style={styles.text}>
            {t('product.video_warn_modal_warn')}
          </Text>
        </View>
      </PullUp.Page>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  advice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    padding: spaces.m,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.card,
  },
  tile: {
    width: rem(3),
    height: rem(4.5),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.green,
    borderRadius: radii.field,
  },
  text: { flex: 1 },
});
