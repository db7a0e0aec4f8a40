import { USER_ASK_REMOVE, USER_PROFILE_UPDATE } from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';

export const profile = defineRequest<{ name: string; photo?: string }>(USER_PROFILE_UPDATE);
/** Answered with a notice to show while the account can't go at once. */
export const accountRemoval = defineRequest<{ title?: string; description?: string }>(USER_ASK_REMOVE);
