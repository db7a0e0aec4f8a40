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
import { anything, list } from '@/core/answers/readers';
import { defineRequest, telling } from '@/core/request/defineRequest';
import { fieldGroupsAnswer, suggestion, type FieldsOwner } from '@/store/products/types';

/** Which fields the form of a product has. */
export const formDescription = defineRequest(PRODUCTS_FROM_FIELD_GROUPS_FETCH, fieldGroupsAnswer, {
  meta: telling<FieldsOwner>(),
  about: 'fields of the product form',
  isWhole: ({ items }) => Array.isArray(items),
});

/** Parts of a composition that fit what is being typed. */
export const consistSuggestions = defineRequest(PRODUCTS_FORM_CONSIST_LIST_FETCH, list(suggestion), {
  about: 'composition suggestions',
  until: [PRODUCTS_FORM_CONSIST_LIST_CLEAN],
});
export const fillingSuggestions = defineRequest(PRODUCTS_FORM_FILLING_LIST_FETCH, list(suggestion), {
  about: 'filling suggestions',
  until: [PRODUCTS_FORM_FILLING_LIST_CLEAN],
});

/** These answers carry their values beside the usual `result`. */
export const descriptionCheck = defineRequest(PRODUCTS_AI_DESC_CHECK, anything);
export const generatedDescription = defineRequest(PRODUCTS_AI_DESC_GENERATE, anything, {
  until: [PRODUCTS_AI_DESC_RESET],
});
