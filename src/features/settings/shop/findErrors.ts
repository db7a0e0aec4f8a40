import { isEmailValid } from '@/core/texts/isEmailValid';

export interface AboutShop {
  name: string;
  nameEN: string;
  email: string;
  phone: string;
}

export type AboutShopErrors = Partial<Record<keyof AboutShop, boolean>>;

const isWrong = (key: keyof AboutShop, value: string) =>
  value.trim() === '' || (key === 'email' && !isEmailValid(value));

/** What customers couldn't reach or recognise the shop by. */
export const findErrors = (fields: AboutShop): AboutShopErrors =>
  Object.fromEntries(
    (Object.keys(fields) as (keyof AboutShop)[])
      .filter((key) => isWrong(key, fields[key]))
      .map((key) => [key, true]),
  );
