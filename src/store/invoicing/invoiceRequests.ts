import { INVOICING_ADD_NEW } from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';
import type { RawOrder } from '@/store/ordersNew/orderTypes';

export const invoice = defineRequest<{ id: number; data: RawOrder }>(INVOICING_ADD_NEW);
