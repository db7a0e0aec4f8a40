import {
  AUTH_CHECK,
  AUTH_LOGIN,
  AUTH_LOGOUT,
  REGISTRATION_SUBMIT,
  SETTING_INIT_FETCH,
} from '@/core/store/actionTypes';
import { anything, flag, integer, record, text } from '@/core/answers/readers';
import { defineRequest } from '@/core/request/defineRequest';
import { sessionResult } from '@/store/sessionTypes';

export const login = defineRequest(AUTH_LOGIN, sessionResult);
export const sessionCheck = defineRequest(AUTH_CHECK, sessionResult);
export const registration = defineRequest(REGISTRATION_SUBMIT, sessionResult);
export const logout = defineRequest(AUTH_LOGOUT, anything);

/** What opens or confirms a session; many slices take something from the answers. */
export const SESSIONS = [login, sessionCheck, registration];

/** A registration's answer lacks what only a known user has. */
export const KNOWN_USERS = [login, sessionCheck];

/** What the server decides for this run. */
const settings = record({
  domain: text,
  cluster: text,
  country_id: integer,
  showWALoginButton: flag,
  mapProviderId: text,
  chats: record({ websocketUrl: text }),
  offerta_link: text,
  privacy_link: text,
});

export const serverSettings = defineRequest(SETTING_INIT_FETCH, settings);
