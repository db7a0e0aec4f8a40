import type { Fields } from '../../marketplace/Fields';

/** What every request carries of the session and the app. */
export const CARRIED_BY_ALL = ['lang', 'token', 'm_id', 'partner_id', 'hash'];

/** What a request asks for by itself. */
export const ownQuery = (query: Fields): Fields =>
  Object.fromEntries(Object.entries(query).filter(([name]) => !CARRIED_BY_ALL.includes(name)));
