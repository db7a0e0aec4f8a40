import {
  AUTH_CHECK,
  AUTH_LOGIN,
  AUTH_LOGOUT,
  REGISTRATION_SUBMIT,
  SETTING_INIT_FETCH,
} from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';
import type { SessionResult } from '@/store/sessionTypes';

export const login = defineRequest<SessionResult>(AUTH_LOGIN);
export const sessionCheck = defineRequest<SessionResult>(AUTH_CHECK);
export const registration = defineRequest<SessionResult>(REGISTRATION_SUBMIT);
export const logout = defineRequest(AUTH_LOGOUT);

/** What opens or confirms a session; the answers feed about thirty slices. */
export const SESSIONS = [login, sessionCheck, registration];

/** A registration's answer lacks what only a known user has. */
export const KNOWN_USERS = [login, sessionCheck];

/** What the server decides for this run. */
export interface ServerSettings {
  domain?: string;
  cluster: string;
  country_id: number;
  showWALoginButton: boolean;
  mapProviderId?: string;
  chats?: { websocketUrl?: string };
  offerta_link?: string;
  privacy_link?: string;
}

export const serverSettings = defineRequest<ServerSettings>(SETTING_INIT_FETCH);
