import { or, type Reader } from '@/core/answers/readers';

/** The server leaves the scheme out of some addresses, which a phone can't load. */
export const fixProtocolRelativeUrl = (url?: string | null): string =>
  url?.startsWith('//') && !url.includes('https://') ? `https:${url}` : url || '';

/** The address of a picture; the empty text when there is none. */
const url: Reader<string> = (raw) => (typeof raw === 'string' ? fixProtocolRelativeUrl(raw) : undefined);
export const pictureUrl = or(url, '');
