import { ADJUST_SEND_DATA } from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';

export const attributionData = defineRequest(ADJUST_SEND_DATA);
