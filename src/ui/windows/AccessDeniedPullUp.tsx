import { t } from '@/core/texts/i18n';
import { links } from '@/platform/links';

import { ChoicePullUp } from '../pickers/ChoicePullUp';
import { CameraBlocked, GalleryBlocked } from '../pictures/Blocked';
import { PullUp, usePullUp } from './PullUp';

interface Props {
  showDeniedCameraModal?: boolean;
  showDeniedGalleryModal?: boolean;
}

const UID = PullUp.UID.ACCESS_CAMERA_GALLERY_DENIED;

/** Explains why there is no camera or no photo library, and leads to the phone's settings. */
export function AccessDeniedPullUp({ showDeniedCameraModal, showDeniedGalleryModal }: Props) {
  const { hide } = usePullUp();
  if (!showDeniedCameraModal && !showDeniedGalleryModal) return null;
  const Blocked = showDeniedCameraModal ? CameraBlocked : GalleryBlocked;
  const subject = showDeniedCameraModal ? 'camera' : 'photo';
  return (
    <ChoicePullUp
      uid={UID}
      hasCloseButton
      picture={<Blocked />}
      title={t(`permission_modals.${subject}_title`)}
      text={t(`permission_modals.${subject}_desc`)}
      later={{ title: t('permission_modals.btn_later'), onPress: () => hide(UID) }}
      ahead={{
        title: t('permission_modals.btn_settings'),
        onPress: () => hide(UID).then(links.openSettings),
      }}
    />
  );
}
