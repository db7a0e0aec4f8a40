import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import * as geoPermissionActions from '@/store/permissions/geoPermissionActions';
import { isPermissionGeoRequestable } from '@/store/permissions/selectors';
import { LocationPin } from '@/ui/pictures/LocationPin';
import { PullUp } from '@/ui/windows/PullUp';

import { PermissionPullUp } from './PermissionPullUp';

/** Offers the location permission on any screen that shows `PERMISSIONS_GEO_REQUEST`. */
export const GeoPermissionPullUp = () => (
  <PermissionPullUp
    uid={PullUp.UID.PERMISSIONS_GEO_REQUEST}
    picture={<LocationPin />}
    title={t('permission_modals.geo_title')}
    text={t('permission_modals.geo_desc')}
    isRequestable={useAppSelector(isPermissionGeoRequestable)}
    skip={geoPermissionActions.skipGeoAsking}
    ask={geoPermissionActions.askGeoStatus}
  />
);
