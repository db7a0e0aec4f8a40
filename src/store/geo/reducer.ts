import { combineReducers } from '@/core/store/combineReducers';
import { positionAddress, type PositionAddress } from '@/store/geo/geoRequests';

import { GEO_ADVANCED_OFF, GEO_ADVANCED_ON, GEO_LOCATION_COORDS } from '@/core/store/actionTypes';
import { createReducer, take } from '@/core/store/reducerToolkit';
import { ofPhone } from '@/core/store/slice';

/** A position of the device, with whatever else its source tells (speed, accuracy and the like). */
export interface Coords {
  latitude: number;
  longitude: number;
  [field: string]: unknown;
}

const reducer = combineReducers({
  /** Empty until the first position. */
  location: createReducer<{ coords?: Coords }>(
    {},
    {
      [GEO_LOCATION_COORDS]: (state, { payload }) => ({
        coords: { ...state.coords, ...(payload as { location: Coords }).location },
      }),
    },
  ),
  /** The address that the server found for the position. */
  address: createReducer<PositionAddress>(
    { short: '', full: '', geo_id: '' },
    take(positionAddress, ({ address }) => address),
  ),
  /** An order is being delivered, so the position is followed closely. */
  advanced: createReducer<boolean>(false, {
    [GEO_ADVANCED_ON]: () => true,
    [GEO_ADVANCED_OFF]: () => false,
  }),
});

export const geo = ofPhone(reducer);
