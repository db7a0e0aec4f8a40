/**
 * Stands for this server's own address in everything that it keeps. Phones, browsers and tests
 * reach it by different names, so each gets the name that it used itself.
 */
const PLACEHOLDER = '//here.invalid';

export const HERE = `http:${PLACEHOLDER}`;
export const HERE_LIVE = `ws:${PLACEHOLDER}/live`;

export const toText = (value: unknown, host = 'localhost') =>
  JSON.stringify(value).replaceAll(PLACEHOLDER, `//${host}`);
