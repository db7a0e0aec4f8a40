import { findText } from '@/core/texts/i18n';

/** How texts and fields name a currency. One that the app doesn't know keeps its code. */
export const currencyName = (code: string) => findText(`currency.${code}`) ?? code;
