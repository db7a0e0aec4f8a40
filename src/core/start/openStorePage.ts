import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { settings } from '@/platform/settings';

const PACKAGE_ID = 'com.qvapp';

/** The app's own page in the platform's store. */
const storePageURL =
  device.platform === 'ios'
    ? `itms-apps://apps.apple.com/app/id${settings.appStoreId}`
    : `market://details?id=${PACKAGE_ID}`;

export const openStorePage = () => links.open(storePageURL);
