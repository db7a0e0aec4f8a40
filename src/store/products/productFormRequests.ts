import {
  PRODUCTS_AI_DESC_CHECK,
  PRODUCTS_AI_DESC_GENERATE,
  PRODUCTS_AI_DESC_RESET,
  PRODUCTS_FORM_CONSIST_LIST_CLEAN,
  PRODUCTS_FORM_CONSIST_LIST_FETCH,
  PRODUCTS_FORM_FILLING_LIST_CLEAN,
  PRODUCTS_FORM_FILLING_LIST_FETCH,
  PRODUCTS_FROM_FIELD_GROUPS_FETCH,
} from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';
import type { Choice, FieldGroupsAnswer, FieldsOwner } from '@/store/products/types';

/** Which fields the form of a product has. */
export const formDescription = defineRequest<FieldGroupsAnswer, FieldsOwner>(
  PRODUCTS_FROM_FIELD_GROUPS_FETCH,
  { about: 'fields of the product form', isWhole: ({ items }) => Array.isArray(items) },
);

/** Parts of a composition that fit what is being typed. */
export const consistSuggestions = defineRequest<Choice[]>(PRODUCTS_FORM_CONSIST_LIST_FETCH, {
  about: 'composition suggestions',
  until: [PRODUCTS_FORM_CONSIST_LIST_CLEAN],
});
export const fillingSuggestions = defineRequest<Choice[]>(PRODUCTS_FORM_FILLING_LIST_FETCH, {
  about: 'filling suggestions',
  until: [PRODUCTS_FORM_FILLING_LIST_CLEAN],
});

/** These answers carry their values beside the usual `result`. */
export const descriptionCheck = defineRequest(PRODUCTS_AI_DESC_CHECK);
export const generatedDescription = defineRequest(PRODUCTS_AI_DESC_GENERATE, {
  until: [PRODUCTS_AI_DESC_RESET],
});
