import { t } from '@/core/texts/i18n';
import { isBYCountry, isRussiaCountry } from '@/store/shop/countrySelectors';
import type { RootState } from '@/store/types';

/** Always the same bonus and tax on it; the order's total is an everyday one in each currency. */
const AWARD = 0.05;
const TAX = 0.2;
const ORDER = { RUB: 3000, BYN: 100 } as const;
export type ExampleCurrency = keyof typeof ORDER;

/** Only where a tax is added to the bonuses does a shop need to see what they cost. */
export const findExampleCurrency = (state: RootState): ExampleCurrency | undefined =>
  isRussiaCountry(state) ? 'RUB' : isBYCountry(state) ? 'BYN' : undefined;

/** Money without the last digits' noise: a fifth of a twentieth isn't exact. */
const round = (amount: number) => Math.round(amount * 100) / 100;

/** What a bonus costs the shop, worked out for one order. */
export function bonusExample(currency: ExampleCurrency): string {
  const order = ORDER[currency];
  const bonus = round(order * AWARD);
  const tax = round(bonus * TAX);
  const money = (amount: number) => `${amount} ${t(`currency.${currency}`)}`;
  return [
    `${t('progress.salessettings.bonuses_example_text_1')} — ${AWARD * 100}%`,
    `${t('progress.salessettings.bonuses_example_text_2')} — ${money(order)}`,
    `${t('progress.salessettings.bonuses_example_text_3')} — ${money(round(bonus + tax))}`,
    `• ${t('progress.salessettings.bonuses_example_text_4')} — ${money(bonus)}`,
    `• ${t('progress.salessettings.bonuses_example_text_5')} — ${money(tax)}`,
  ].join('\n');
}
