import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { findPosition } from '@/store/geo/findPosition';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { isPermissionGeoGranted } from '@/store/permissions/selectors';
import * as shopAddressActions from '@/store/shop/shopAddressActions';
import { useRequest } from '@/store/useRequest';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

/** The shop's address by the device's position. Whoever looks for another address meanwhile has changed their mind. */
export function useMyLocation() {
  const dispatch = useAppDispatch();
  const send = useRequest();
  const { show } = usePullUp();
  const isGranted = useAppSelector(isPermissionGeoGranted);
  const [isLocating, setLocating] = useState(false);
  const isFocused = useIsFocused();
  const search = useRef(0);
  useEffect(() => {
    if (isFocused) return;
    search.current += 1;
  }, [isFocused]);

  const locate = async () => {
    if (!isGranted) {
      show(PullUp.UID.PERMISSIONS_GEO_REQUEST);
      return;
    }
    const number = (search.current += 1);
    setLocating(true);
    const position = await dispatch(findPosition()).catch(() => undefined);
    setLocating(false);
    if (!position || number !== search.current) return;
    const { latitude: lat, longitude: lng } = position;
    await send(shopAddressActions.fetchShopAutocompleteAddressByCoords({ lat, lng }));
  };
  return { isLocating, locate };
}
