import { t } from '@/core/texts/i18n';
import { links } from '@/platform/links';

import { ChoicePullUp } from '../pickers/ChoicePullUp';
import { CameraBlocked, GalleryBlocked } from '../pictures/Blocked';
import { PullUp, usePullUp } from './PullUp';

interface Props {
  uid?: string;
  showDeniedCameraModal?: boolean;
  showDeniedGalleryModal?: boolean;
  /** Takes the explanation away in place of closing the whole sheet. */
  onLeave?: () => void;
}

/** Explains why there is no camera or no photo library, and leads to the phone's settings. */
export function AccessDeniedPullUp({
  uid = PullUp.UID.ACCESS_CAMERA_GALLERY_DENIED,
  showDeniedCameraModal,
  showDeniedGalleryModal,
  onLeave,
}: Props) {
  const { hide } = usePullUp();
  if (!showDeniedCameraModal && !showDeniedGalleryModal) return null;
  const Blocked = showDeniedCameraModal ? CameraBlocked : GalleryBlocked;
  const subject = showDeniedCameraModal ? 'camera' : 'photo';
  const leave = async () => (onLeave ? onLeave() : hide(uid));
  return (
    <ChoicePullUp
      uid={uid}
      hasCloseButton
      onHide={onLeave}
      picture={<Blocked />}
      title={t(`permission_modals.${subject}_title`)}
      text={t(`permission_modals.${subject}_desc`)}
      later={{ title: t('permission_modals.btn_later'), onPress: leave }}
      ahead={{
        title: t('permission_modals.btn_settings'),
        onPress: () => leave().then(links.openSettings),
      }}
    />
  );
}
