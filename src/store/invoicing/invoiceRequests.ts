import { id, record, untouched, yes } from '@/core/answers/readers';
import { INVOICING_ADD_NEW } from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';
import { orderNews } from '@/store/ordersNew/orderAnswers';

export const invoice = defineRequest(INVOICING_ADD_NEW, yes(record({ id, data: untouched })), {
  news: orderNews(INVOICING_ADD_NEW),
});
