/** The server leaves the scheme out of some addresses, which a phone can't load. */
export const fixProtocolRelativeUrl = (url?: string | null): string =>
  url?.startsWith('//') && !url.includes('https://') ? `https:${url}` : url || '';
