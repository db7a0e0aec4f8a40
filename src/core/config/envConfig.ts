import { buildApiAddresses } from '@/core/config/apiAddresses';
import { t } from '@/core/texts/i18n';
import { device } from '@/platform/device';
import { settings } from '@/platform/settings';

const place = {
  DOMAIN: settings.isDev ? settings.devDomain : settings.domain,
  DEV_BRANCH: settings.devBranch,
};

/** The build's environment record, fixed when the app starts (but for `isEmulator`, which the device answers). */
export const envConfig = {
  isDev: settings.isDev,
  shouldShowLogger: settings.showLogger,
  appConfigMode: settings.appMode,
  API: { ...place, ...buildApiAddresses(place) },
  hashConfig: {
    partner_id: device.platform === 'ios' ? '1016' : '1017',
    secret_key: settings.signingKeys[device.platform][settings.isDev ? 'development' : 'production'],
  },
  /** How the photo pickers crop. */
  wideCropSettings: {
    width: 1264,
    height: 1264,
    cropping: true,
    mediaType: 'photo',
    get cropperChooseText() {
      return t('cropper.choose');
    },
    get cropperCancelText() {
      return t('cropper.cancel');
    },
    get cropperToolbarTitle() {
      return t('cropper.title');
    },
    disableCropperColorSetters: true,
  },
  isEmulator: false,
};

device.isEmulator().then((isEmulator) => {
  envConfig.isEmulator = isEmulator;
});
