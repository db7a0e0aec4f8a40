import { integer, record, yes } from '@/core/answers/readers';
import { ORDERS_LIMIT_ADD } from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';

export const raisedLimit = defineRequest(ORDERS_LIMIT_ADD, yes(record({ value: integer })));
