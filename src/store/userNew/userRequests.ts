import { USER_ASK_REMOVE, USER_PROFILE_UPDATE } from '@/core/store/actionTypes';
import { record, text, yes } from '@/core/answers/readers';
import { defineRequest } from '@/core/request/defineRequest';

export const profile = defineRequest(USER_PROFILE_UPDATE, yes(record({ name: text, photo: text })));
/** Answered with a notice to show while the account can't go at once. */
export const accountRemoval = defineRequest(USER_ASK_REMOVE, yes(record({ title: text, description: text })));
