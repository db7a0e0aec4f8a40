import { GEO_GET_ADDRESS_BY_LOCATION, GEO_LOCATION_SAVE } from '@/core/store/actionTypes';
import { anything, or, record, text, type Content } from '@/core/answers/readers';
import { defineRequest } from '@/core/request/defineRequest';

const place = record({ short: or(text, ''), full: or(text, ''), geo_id: or(text, '') });
export type PositionAddress = Content<typeof place>;

export const positionReport = defineRequest(GEO_LOCATION_SAVE, anything);
export const positionAddress = defineRequest(GEO_GET_ADDRESS_BY_LOCATION, record({ address: place }));
