import type { RootState } from '@/store/types';

export const getGeoLocation = (state: RootState) => state.geo.location.coords;
export const getGeoAdvanced = (state: RootState) => state.geo.advanced;
