import { ORDERS_LIMIT_ADD } from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';

export const raisedLimit = defineRequest<{ value: number }>(ORDERS_LIMIT_ADD);
