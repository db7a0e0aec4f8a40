import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';
import { getShopDelivery, getShopName } from '@/store/shop/selectors';
import * as shopActions from '@/store/shop/shopActions';
import { defineForm } from '@/store/unfinished/defineForm';

import { describeMainData, type MainDataValues } from './describeMainData';

/** None is chosen yet. */
export const NO_ADDRESS: GeocoderAddress = {};

/** What a new shop says of itself first. */
export const mainDataForm = defineForm({
  name: 'main data',
  read: shopActions.fetch,
  record: (state): MainDataValues => ({
    name: getShopName(state),
    hasPickup: !!getShopDelivery(state).is_pickup_delivery,
    address: NO_ADDRESS,
  }),
  send: (whole) => shopActions.updateMainData(describeMainData(whole)),
});
