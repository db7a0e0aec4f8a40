import { combineReducers } from 'redux';

import { SETTING_CHANGE_DEV_BRANCH, SETTING_INIT_FETCH } from '@/core/store/actionTypes';
import type { ApiPlace } from '@/core/config/apiAddresses';
import { envConfig } from '@/core/config/envConfig';
import {
  createFetchingReducer,
  createReducer,
  fulfilled,
  pending,
  updateStateWithApiData,
} from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';

export const MAP_PROVIDER = { GOOGLE: 'google', YANDEX: 'yandex', MAPBOX: 'mapbox' } as const;

export type MapProvider = (typeof MAP_PROVIDER)[keyof typeof MAP_PROVIDER];

/** What the server decides for this run. */
export interface ServerSettings {
  domain?: string;
  cluster: string;
  country_id: number;
  showWALoginButton: boolean;
  mapProviderId?: string;
  chats?: { websocketUrl?: string };
  offerta_link?: string;
  privacy_link?: string;
}

export interface ApiState extends ApiPlace {
  /** This run's settings have arrived. */
  IS_READY: boolean;
}

/** A domain's first label names the branch: branch-name-suffix, then the rest. */
function placeOf(domain: string): ApiPlace {
  const [first, ...rest] = domain.split('.');
  return { DEV_BRANCH: first.split('-').slice(0, -1).join('-'), DOMAIN: rest.join('.') };
}

const YANDEX_COUNTRIES = [1, 3, 4, 5, 6, 7, 8, 12, 14, 145, 181, 200];

const isMapProvider = (id?: string): id is MapProvider =>
  Object.values(MAP_PROVIDER).includes(id as MapProvider);

export const setting = combineReducers({
  API: createReducer<ApiState>(
    { IS_READY: false, DOMAIN: envConfig.API.DOMAIN, DEV_BRANCH: envConfig.API.DEV_BRANCH },
    {
      [pending(SETTING_INIT_FETCH)]: (state) => ({ ...state, IS_READY: false }),
      [fulfilled(SETTING_INIT_FETCH)]: (state, action) => {
        const domain = getResult<ServerSettings>(action)?.domain;
        return { ...state, ...(domain && domain !== state.DOMAIN && placeOf(domain)), IS_READY: true };
      },
      [SETTING_CHANGE_DEV_BRANCH]: (state, { payload }) => ({
        ...state,
        DEV_BRANCH: (payload as { devBranch: string }).devBranch || state.DEV_BRANCH,
      }),
    },
  ),
  data: createReducer(
    { cluster: 'ru', country_id: 1, isWAAvailable: false },
    {
      [fulfilled(SETTING_INIT_FETCH)]: updateStateWithApiData(
        (_state, result: ServerSettings | null) =>
          result && {
            cluster: result.cluster,
            country_id: result.country_id,
            isWAAvailable: result.showWALoginButton,
          },
      ),
    },
  ),
  fetchStatus: createFetchingReducer(SETTING_INIT_FETCH),
  mapProvider: createReducer<MapProvider>(MAP_PROVIDER.MAPBOX, {
    [fulfilled(SETTING_INIT_FETCH)]: (state, action) => {
      const { mapProviderId, country_id: country } = getResult<ServerSettings>(action) ?? {};
      if (isMapProvider(mapProviderId)) return mapProviderId;
      return country && YANDEX_COUNTRIES.includes(Number(country)) ? MAP_PROVIDER.YANDEX : state;
    },
  }),
});
