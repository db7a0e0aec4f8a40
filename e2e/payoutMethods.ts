import type { Page } from '@playwright/test';

import type { CountryName } from '../marketplace/countries/Country';
import { login } from './journey';

/** Opens the list of ways to be paid, as the director of a country's shop. */
export async function openMethods(page: Page, place?: CountryName) {
  await login(page, 'director', undefined, place);
  await page.getByTestId('tab_More').click();
  await page.getByTestId('menu_accounts').click();
  await page.getByTestId('payout_method_rs').waitFor();
}

/** Chooses another way, and goes on to its form. */
export async function chooseType(page: Page, type: string) {
  await page.getByTestId(`finance_type_${type}`).click();
  await page.getByTestId('btn_finance_type_next').click();
}
