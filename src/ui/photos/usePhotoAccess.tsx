import { useEffect, useState, type ReactNode } from 'react';

import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import { permissions } from '@/platform/permissions';
import type { Photo } from '@/platform/photos';

import { AccessDeniedPullUp } from '../windows/AccessDeniedPullUp';
import { PullUp, usePullUp } from '../windows/PullUp';
import { HIDE_DURATION } from '../windows/PullUp/createVisibility';
import { showActionSheet } from '../windows/showActionSheet';
import { useImagePicker, type PhotoSettings } from './useImagePicker';
import { useLostPhoto, type MadeBy } from './useLostPhoto';

export type { MadeBy } from './useLostPhoto';

type PhotoSource = 'camera' | 'gallery';

interface PhotoAccess {
  /** Asks for access where the system still can, takes a photo, and hands it on. */
  openCamera: () => Promise<void>;
  openGallery: () => Promise<void>;
  /** Lets the user choose between the two in a dialog, or in a menu at the bottom edge. */
  askInDialog: (title: string) => void;
  askInMenu: () => void;
  /** The sheet that explains a refused access; its owner draws it. */
  deniedSheet: ReactNode;
}

const SOURCES = {
  camera: { permission: 'camera', open: 'openCamera', madeBy: 1 },
  gallery: { permission: 'photos', open: 'openPicker', madeBy: 0 },
} as const;

/** Whether the app may use the camera or the photo library, after asking the user where that is still possible. */
export async function hasPhotoAccess(source: PhotoSource): Promise<boolean> {
  const { permission } = SOURCES[source];
  const held = await permissions.check(permission);
  const status = held === 'denied' ? await permissions.request(permission) : held;
  return status === 'granted' || status === 'limited';
}

/**
 * The way to a photo: ask for access, explain a refusal, take or pick the photo, crop it. `asker` names the place in the
 * app and what the photo is of: one that Android ended the app over comes back there. The settings have to stay the same
 * object.
 */
export function usePhotoAccess(
  onPhoto: (photo: Photo, madeBy: MadeBy) => void,
  asker = '',
  settings?: PhotoSettings,
): PhotoAccess {
  const { show, isVisible } = usePullUp();
  const imagePicker = useImagePicker();
  const remember = useLostPhoto(asker, onPhoto, settings);
  const [denied, setDenied] = useState<PhotoSource>();

  // All sheets of an id open together: once this one has left, it must not come back with another screen's.
  const isShown = isVisible(PullUp.UID.ACCESS_CAMERA_GALLERY_DENIED);
  useEffect(() => {
    if (isShown || !denied) return undefined;
    const timer = setTimeout(() => setDenied(undefined), HIDE_DURATION);
    return () => clearTimeout(timer);
  }, [isShown, denied]);

  const open = (source: PhotoSource) => async () => {
    const { open: operation, madeBy } = SOURCES[source];
    if (await hasPhotoAccess(source)) {
      await remember(madeBy, () => imagePicker[operation]((photo) => onPhoto(photo, madeBy), settings));
      return;
    }
    setDenied(source);
    show(PullUp.UID.ACCESS_CAMERA_GALLERY_DENIED);
  };
  const openCamera = open('camera');
  const openGallery = open('gallery');

  return {
    openCamera,
    openGallery,
    askInDialog: (title) =>
      dialogs.alert(title, undefined, [
        { text: t('photo.btn_from_camera'), onPress: openCamera },
        { text: t('photo.btn_from_gallery'), onPress: openGallery },
      ]),
    askInMenu: () =>
      showActionSheet([
        { text: t('user.changePhotoModalCamera'), onPress: openCamera },
        { text: t('user.changePhotoModalGallery'), onPress: openGallery },
        { text: t('common.canceled'), style: 'cancel' },
      ]),
    deniedSheet: (
      <AccessDeniedPullUp
        showDeniedCameraModal={denied === 'camera'}
        showDeniedGalleryModal={denied === 'gallery'}
      />
    ),
  };
}
