import { GEO_GET_ADDRESS_BY_LOCATION, GEO_LOCATION_SAVE } from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';

export interface PositionAddress {
  short: string;
  full: string;
  geo_id: string;
}

export const positionReport = defineRequest(GEO_LOCATION_SAVE);
export const positionAddress = defineRequest<{ address?: Partial<PositionAddress> }>(
  GEO_GET_ADDRESS_BY_LOCATION,
);
