import { id, record, untouched } from '@/core/answers/readers';
import { INVOICING_ADD_NEW } from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';

export const invoice = defineRequest(INVOICING_ADD_NEW, record({ id, data: untouched }));
