import { isPossiblePhoneNumber } from 'libphonenumber-js/min';

/** Whether a number is as long as those of its country are; it may come with or without its "+". */
export const isPossiblePhone = (phone: string): boolean => {
  const digits = phone.replace(/\+/g, '').trim();
  return digits !== '' && isPossiblePhoneNumber(`+${digits}`);
};
