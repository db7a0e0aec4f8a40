import { links } from '.';

/** Opens a new message in the phone's own app for it, addressed already. */
export const compose = {
  sms: (number: string) => links.open(`sms:${number.replace(/[^\d+]/g, '')}`),
  mail: (address: string) => links.open(`mailto:${encodeURIComponent(address).replace('%40', '@')}`),
};
