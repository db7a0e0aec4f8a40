import { settings } from '@/platform/settings';

export interface ApiPlace {
  DOMAIN: string;
  /** The branch of the marketplace that a development build talks to. */
  DEV_BRANCH: string;
}

interface ApiAddresses {
  /** The marketplace's web site. */
  HOST: string;
  /** The main request base. */
  URL: string;
  /** The second request base. */
  APIS: string;
}

/** The addresses on a domain; one origin for all of them when the build or the page names it. */
export function buildApiAddresses({ DOMAIN, DEV_BRANCH }: ApiPlace): ApiAddresses {
  const origin = (label: string) => {
    if (settings.apiOrigin) return settings.apiOrigin.replace(/\/$/, '');
    return `https://${settings.isDev && DEV_BRANCH ? `${DEV_BRANCH}-` : ''}${label}.${DOMAIN}`;
  };
  return {
    HOST: `${origin('www')}/`,
    URL: `${origin('api')}/api2/`,
    APIS: `${origin('apis')}/shopapp/`,
  };
}
