import { ADJUST_SEND_DATA } from '@/core/store/actionTypes';
import { anything } from '@/core/answers/readers';
import { defineRequest } from '@/core/request/defineRequest';

export const attributionData = defineRequest(ADJUST_SEND_DATA, anything);
