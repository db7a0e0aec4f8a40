import { buildApiAddresses } from '@/core/config/apiAddresses';
import type { RootState } from '@/store/types';

/** The addresses of the moment: a changed domain or branch reaches the next request. */
export const getAPIConfig = (state: RootState) => ({
  ...state.setting.API,
  ...buildApiAddresses(state.setting.API),
});
export const isAPIConfigReady = (state: RootState) => state.setting.API.IS_READY;
export const isAPIConfigFetching = (state: RootState) => state.setting.fetchStatus.isLoading;
export const getAppSettingCluster = (state: RootState) => state.setting.data.cluster;
export const getAppSettingCountryID = (state: RootState) => state.setting.data.country_id;
export const isWAAvailable = (state: RootState) => state.setting.data.isWAAvailable;
export const getSettingsMapProvider = (state: RootState) => state.setting.mapProvider;
