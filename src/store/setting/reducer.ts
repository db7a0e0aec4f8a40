import { serverSettings } from '@/store/sessionRequests';
import { combineReducers } from '@/core/store/combineReducers';
import { SETTING_CHANGE_DEV_BRANCH } from '@/core/store/actionTypes';
import type { ApiPlace } from '@/core/config/apiAddresses';
import { envConfig } from '@/core/config/envConfig';
import { createFetchingReducer, createReducer, on, onAsked, onDone, take } from '@/core/store/reducerToolkit';
import { ofPhone } from '@/core/store/slice';
import { i18n } from '@/core/texts/i18n';

export const MAP_PROVIDER = { GOOGLE: 'google', YANDEX: 'yandex', MAPBOX: 'mapbox' } as const;

export type MapProvider = (typeof MAP_PROVIDER)[keyof typeof MAP_PROVIDER];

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

const FOLDERS: Record<string, string> = { ru: 'ru', uk: 'ua' };

/** A document to agree to: the marketplace's own page, until the settings name another one. */
const documentLink = (page: string, field: 'offerta_link' | 'privacy_link') =>
  createReducer<string>(
    `${envConfig.API.HOST}${FOLDERS[i18n.language] ?? 'en'}/docs/${page}/`,
    take(serverSettings, (settings) => settings[field] || undefined),
  );

const reducer = combineReducers({
  API: createReducer<ApiState>(
    { IS_READY: false, DOMAIN: envConfig.API.DOMAIN, DEV_BRANCH: envConfig.API.DEV_BRANCH },
    onAsked(serverSettings, (state) => ({ ...state, IS_READY: false })),
    onDone(serverSettings, (state) => ({ ...state, IS_READY: true })),
    on(serverSettings, (state, { domain }) => ({
      ...state,
      ...(domain && domain !== state.DOMAIN && placeOf(domain)),
    })),
    {
      [SETTING_CHANGE_DEV_BRANCH]: (state, { payload }) => ({
        ...state,
        DEV_BRANCH: (payload as { devBranch: string }).devBranch || state.DEV_BRANCH,
      }),
    },
  ),
  data: createReducer(
    { cluster: 'ru', country_id: 1, isWAAvailable: false },
    on(serverSettings, (state, settings) => ({
      cluster: settings.cluster ?? state.cluster,
      country_id: settings.country_id ?? state.country_id,
      isWAAvailable: settings.showWALoginButton ?? false,
    })),
  ),
  offertaLink: documentLink('agency-agreement', 'offerta_link'),
  privacyLink: documentLink('personal-data', 'privacy_link'),
  fetchStatus: createFetchingReducer(serverSettings),
  mapProvider: createReducer<MapProvider>(
    MAP_PROVIDER.MAPBOX,
    on(serverSettings, (state, { mapProviderId, country_id: country }) => {
      if (isMapProvider(mapProviderId)) return mapProviderId;
      return country && YANDEX_COUNTRIES.includes(Number(country)) ? MAP_PROVIDER.YANDEX : state;
    }),
  ),
});

export const setting = ofPhone(reducer);
