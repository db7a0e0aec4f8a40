import type { Page } from '@playwright/test';

import type { CountryName } from '../marketplace/countries/Country';
import { moments } from './drill/moments';
import { control, expect, login, test } from './journey';
import { openMethods } from './payoutMethods';

type Place = Pick<(typeof moments)[number], 'name' | 'arrive' | 'open' | 'shows'>;

/** The form of an item that the shop has, down to its last field. */
const item = (name: string): Place => ({
  name: `the form of "${name}"`,
  async open(page) {
    await login(page);
    await page.getByTestId('tab_ProductsCommon').click();
    await page.getByTestId('btn_products_search').click();
    await page.getByTestId('input_products_search').fill(name);
    await page
      .getByTestId(/^product_row_/)
      .filter({ hasText: name })
      .click();
    await page.getByTestId('btn_product_edit').click();
    await page.getByTestId('btn_product_extended').click();
  },
  shows: (page) => page.getByTestId('input_product_name'),
});

/** The form of a new item, down to its last field. */
const newItem = (group: number, type: number): Place => ({
  name: `the form of a new item of type ${type}`,
  async open(page) {
    await login(page);
    await page.getByTestId('tab_ProductsCommon').click();
    await page.getByTestId('btn_products_create').click();
    await page.getByTestId(`product_group_${group}`).click();
    await page.getByTestId(`product_type_${type}`).click();
    await page.getByTestId('btn_photo_skip').click();
    await page.getByTestId('btn_product_extended').click();
  },
  shows: (page) => page.getByTestId('input_product_name'),
});

const requisites = (country: CountryName): Place => ({
  name: `the requisites in ${country}`,
  async open(page) {
    await openMethods(page, country);
    await page
      .getByLabel(/^Edit: /)
      .first()
      .click();
  },
  shows: (page) => page.getByTestId('btn_requisites_save'),
});

const ofMenu = (row: string, shown: string): Place => ({
  name: `what ${row} leads to`,
  async open(page) {
    await login(page);
    await page.getByTestId('tab_More').click();
    await page.getByTestId(row).click();
  },
  shows: (page) => page.getByTestId(shown),
});

/** Forms that begin with what the marketplace holds. */
const forms: Place[] = [
  ...['Monstera', 'Tulip bulbs', 'Lemon & Thyme', 'Macarons', 'Cava', 'Confetti', 'Linen rabbit'].map(item),
  ...['Poppies', 'Silk scarf', 'Dried meadow', 'Red Naomi'].map(item),
  newItem(3, 301),
  newItem(4, 401),
  newItem(4, 403),
  newItem(6, 601),
  ...(['Belarus', 'Kazakhstan', 'Brazil', 'USA', 'Germany'] as const).map(requisites),
  ofMenu('menu_about_shop', 'btn_about_save'),
  ofMenu('btn_menu_profile', 'btn_profile_save'),
  ofMenu('menu_accounts', 'payout_method_rs'),
];

/** Only `npm run drill` compares them. */
const compared = process.env.DRILL === 'all' ? [...moments, ...forms] : [];

async function read(page: Page, { arrive, open, shows }: Place) {
  await arrive?.(page);
  await open(page);
  await shows(page).first().waitFor();
  // With the marks, the switches and what stands in the fields. The demo's orders are due so many minutes from now.
  const text = async () => (await page.locator('#root').ariaSnapshot()).replace(/\d+:\d\d/g, 'a time');
  let last = '';
  await expect(async () => {
    const before = last;
    last = await text();
    expect(last).toBe(before);
  }).toPass({ intervals: [600] });
  return last;
}

for (const moment of compared) {
  test(`${moment.name} reads the same from a loosely typed server`, async ({ takeAnotherPhone }) => {
    // The last moment may have left the server loosely typed.
    control({ reset: true });
    const usual = await read(await takeAnotherPhone(), moment);
    control({ reset: true });
    control({ dialect: true });
    expect(await read(await takeAnotherPhone(), moment)).toBe(usual);
  });
}
