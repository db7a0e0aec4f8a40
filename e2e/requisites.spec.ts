/*
 * Fills in the payout details of shops in several countries and follows them to the marketplace.
 * The form is opened from the list of payout methods, changed and saved; the bodies sent to one
 * endpoint and the message shown afterwards tell how it went. Some tests reach into the
 * marketplace's own state through financeOf, to prepare an entry or to change it behind an open
 * form. Others refuse, hold or lose an answer, which has to be arranged before the save or the
 * load that it concerns.
 */
import type { Page } from '@playwright/test';

import { countries, within } from '../marketplace/countries';
import type { CountryName } from '../marketplace/countries/Country';
import { financeOf } from '../marketplace/state/finance';
import { control, expect, failLook, loseAnswer, startAgain, test } from './journey';
import { readRefusal, requestsTo } from './orderScreen';
import { chooseType, openMethods } from './payoutMethods';

/**
 * The shops by the numbers under which the marketplace keeps their finances; each has to fit the
 * country that its test opens.
 */
const SPANISH_SHOP = 1;
const AMERICAN_SHOP = 501;
const BELARUSIAN_SHOP = 201;
/**
 * Chosen by name on the screen, sent by this number, and as a string.
 */
const ITALY = '88';

const field = (page: Page, name: string) => page.getByTestId(`input_requisites_${name}`);
const saveButton = (page: Page) => page.getByTestId('btn_requisites_save');
/**
 * A function rather than a list, so that each call reads the requests recorded up to then; this
 * also lets a poll repeat it.
 */
const sentBodies = () => requestsTo('finance/addLegalInfo/').map(({ body }) => body);

/** Opens the requisites that the shop has. */
async function edit(page: Page) {
  // The label goes on with words that differ from account to account, so its beginning is matched
  // and the first account taken.
  await page
    .getByLabel(/^Edit: /)
    .first()
    .click();
  await expect(saveButton(page)).toBeVisible();
}

/** Opens the requisites of a company or a sole proprietor in Russia. */
async function openRussian(page: Page) {
  await page.getByTestId('btn_payout_method_add').click();
  await chooseType(page, 'FinanceAccount_0');
  await expect(saveButton(page)).toBeVisible();
}

/** What is filled in by country, and a field that the marketplace refuses at first. */
const FILLED: [CountryName, Record<string, string>, name: string, wrong: string, right: string][] = [
  ['Spain', { face: 'Olivia Marsh Vidal' }, 'iban', 'ES91 2100', 'ES91 2100 0418 4502 0005 1332'],
  ['Kazakhstan', { bank: 'Банк «Роза»' }, 'iban', '12 34', 'KZ86 125K ZT50 0410 0100'],
  ['Brazil', { bank_agency: '00 02' }, 'email', 'beatriz', 'beatriz@flores.example'],
  ['USA', { rs: '0001 2345 6000' }, 'email', 'olivia', 'olivia@peony.example'],
];

// The tests are made while the file is loaded, one for each entry, so that a failure names its
// country.
for (const [place, fields, name, wrong, right] of FILLED) {
  test(`requisites in ${place} are filled in, refused at a field, corrected and saved`, async ({ page }) => {
    await openMethods(page, place);
    await edit(page);
    // Nothing has been changed yet, so there is nothing to save.
    await expect(saveButton(page)).toBeDisabled();
    for (const [key, value] of Object.entries(fields)) await field(page, key).fill(value);
    // The form lets the wrong value through; it is the marketplace that refuses it, and so the
    // refusal can be seen at the field.
    await field(page, name).fill(wrong);
    await saveButton(page).click();
    await readRefusal(page, 'Payment details not saved');
    await expect(field(page, name)).toBeInViewport();
    await expect(field(page, name)).toHaveAttribute('aria-invalid', 'true');
    // The button stays shut until the refused field is changed: the same value would be refused
    // again.
    await expect(saveButton(page)).toBeDisabled();

    await field(page, name).fill(right);
    await page.getByRole('button', { name: 'Save' }).first().click();
    await readRefusal(page, 'Data saved');
    await expect(saveButton(page)).toBeHidden();
    expect(sentBodies()).toHaveLength(2);
    // The second body is the corrected one. Spaces are for reading and don't travel: "ES91 2100
    // 0418 4502 0005 1332" is expected as "ES9121000418450200051332".
    expect(sentBodies()[1]).toMatchObject({ [name]: right.replaceAll(' ', '') });
  });
}

test('what was never asked for doesn’t stand in the way of another account', async ({ page }) => {
  // The test before may have been in another country.
  within(countries[0], () => Object.assign(financeOf(SPANISH_SHOP).requisites, { bank: null }));
  // The bank has to be emptied before this, so that the form is loaded without it.
  await openMethods(page);
  await edit(page);
  // Whoever begins to fill it in, and thinks better of it, isn't held up either.
  await field(page, 'bank').fill('B');
  await field(page, 'bank').fill('');
  await field(page, 'iban').fill('ES79 2100 0813 6101 2345 6789');
  await saveButton(page).click();
  await readRefusal(page, 'Data saved');
});

test('a company gives up its tax rate and its offices abroad, and gets them back', async ({ page }) => {
  await openMethods(page, 'Spain');
  await edit(page);
  // Without a tax rate the body still says so, with nds '0', whereas the offices abroad are left
  // out altogether.
  await page.getByTestId('radio_requisites_vat_without').click();
  await page.getByTestId('radio_requisites_offices_without').click();
  await saveButton(page).click();
  await readRefusal(page, 'Data saved');

  await edit(page);
  await page.getByTestId('radio_requisites_vat_with').click();
  await field(page, 'nds').fill('10');
  await page.getByTestId('radio_requisites_offices_with').click();
  await page.getByTestId('select_requisites_offices').click();
  await page.getByRole('checkbox', { name: 'Italy' }).click();
  await page.getByRole('button', { name: 'Done', exact: true }).click();
  await saveButton(page).click();
  await readRefusal(page, 'Data saved');
  // The match below ignores properties that it doesn't name, so the absence of the offices needs a
  // check of its own.
  expect(sentBodies()[0]).not.toHaveProperty('permanent_establishment');
  expect(sentBodies()).toMatchObject([{ nds: '0' }, { nds: '10', permanent_establishment: [ITALY] }]);
});

test('a refused founder is marked at their own card, the director too', async ({ page }) => {
  await openMethods(page, 'Kazakhstan');
  await page.getByTestId('btn_payout_method_add').click();
  await chooseType(page, 'FinanceAccount_2');
  // The empty one isn't sent: the third founder is the second for the marketplace.
  const add = page.getByTestId('btn_requisites_founder');
  // Two taps bring the cards up to number 3; the second one is left empty.
  await add.click();
  await add.click();
  // Cards are counted from 1, while the marketplace counts founders from 0 and without the empty
  // ones.
  const card = (number: number) => page.getByTestId(`founder_${number}`);
  // Each field takes what it can use of it.
  for (const input of await card(3).getByRole('textbox').all()) await input.fill('Ким Kim 120419900012');
  // The director comes and goes without taking anybody else's place.
  const director = page.getByTestId('check_requisites_director');
  await director.click();
  await expect(card(3)).toBeHidden();
  await director.click();
  // Index 0 is card 1, and index 1 is card 3, because card 2 wasn't sent. Marking by index plus
  // one would put the second message at the empty card.
  const fields = { founders: { 0: { iin: 'Unknown to us' }, 1: { full_name: 'Not a name' } } };
  // The cast lets the nested object pass whatever type the fields of a refusal are declared with.
  control({ next: { endpoint: 'finance/addLegalInfo/', refuse: { fields: fields as never } } });
  await saveButton(page).click();
  await readRefusal(page, 'Payment details not saved');
  await expect(card(1)).toContainText('Unknown to us');
  await expect(card(3)).toContainText('Not a name');
});

test('a company and a bank in Russia are picked from what the registers know', async ({ page }) => {
  await openMethods(page, 'Russia');
  await openRussian(page);
  // The beginning of the number is enough: with the tax rate chosen as well, the form can already
  // be saved.
  await field(page, 'ogrn').fill('1187');
  await page.getByTestId('radio_requisites_field_nds_20').click();
  await expect(saveButton(page)).toBeEnabled();
  await field(page, 'bank').fill('rivers');
  // Typed words are a search, not a bank. The name counts as missing until an entry is picked,
  // which then fills in the BIK too.
  await expect(page.getByText('Required field: Bank name')).toBeVisible();
  await page.getByText('Bank of the Rivers').click();
  await expect(field(page, 'bik')).toHaveValue('044525111');

  await field(page, 'bik').fill('0445');
  await saveButton(page).click();
  await readRefusal(page, 'Payment details not saved');
  await expect(page.getByText('A BIK has 9 digits')).toBeInViewport();
  // Typed in groups of three, the number has to arrive as nine digits in a row.
  await field(page, 'bik').fill('044 525 111');
  await saveButton(page).click();
  await readRefusal(page, 'Data saved');
  // The refused save has been recorded as well, so the last body is the one to look at.
  expect(sentBodies().at(-1)).toMatchObject({
    business_form: '0',
    bank: 'Bank of the Rivers',
    bik: '044525111',
    nds: '20',
  });
});

test('a bank in Brazil is picked by a part of its code', async ({ page }) => {
  await openMethods(page, 'Brazil');
  await edit(page);
  // "0" is the end of 260, so the code is found by any part, not just by its beginning.
  await field(page, 'bank_code').fill('0');
  await page.getByText('260 - Caixa Primavera').click();
  await saveButton(page).click();
  await readRefusal(page, 'Data saved');
  // The one line that was picked is taken apart again into a code and a name.
  expect(sentBodies()).toMatchObject([{ bank_code: '260', bank_name: 'Caixa Primavera' }]);
});

test('what got lost on the way is sent again', async ({ page }) => {
  await openMethods(page, 'USA');
  await edit(page);
  await field(page, 'rs').fill('000123456000');
  // The tap is handed over as a function, so that the loss is arranged around the very request it
  // sends.
  await loseAnswer(page, 'finance/addLegalInfo/', () => saveButton(page).click());
  await readRefusal(page, 'Data saved');
  expect(sentBodies().at(-1)).toMatchObject({ rs: '000123456000' });
});

test('an account number that the support has entered since the form was opened stays', async ({ page }) => {
  await openMethods(page, 'USA');
  await edit(page);
  await field(page, 'email').fill('new@peony.example');
  // Entered after the form was loaded and before it is saved. The form still holds the old number,
  // and sending that would undo the support's entry; untouched fields have to follow the
  // marketplace.
  financeOf(AMERICAN_SHOP).requisites.rs = '000999888777';
  await saveButton(page).click();
  await readRefusal(page, 'Data saved');
  expect(sentBodies()).toMatchObject([{ email: 'new@peony.example', rs: '000999888777' }]);
});

test('whoever doesn’t wait for the answer finds a refused form as it was', async ({ page }) => {
  await openMethods(page, 'USA');
  await edit(page);
  await field(page, 'email').fill('olivia');
  control({ next: { endpoint: 'finance/addLegalInfo/', hold: true } });
  await saveButton(page).click();
  // The request has to be out before the screen is left, or there would be no answer to walk away
  // from.
  await expect.poll(sentBodies).toHaveLength(1);
  await page.goBack();
  await expect(saveButton(page)).toBeHidden();
  control({ release: 'finance/addLegalInfo/' });
  await readRefusal(page, 'Payment details not saved');
  // No word of the draft may be lost, although the form was closed when the refusal came.
  await edit(page);
  await expect(field(page, 'email')).toHaveValue('olivia');
});

test('a half-filled form waits for its user, and a complete one asks before it is left', async ({ page }) => {
  await openMethods(page, 'Russia');
  await openRussian(page);
  await field(page, 'kpp').fill('770101001');
  await field(page, 'rs').fill('');
  // The notice about a missing field is also the way to it: a tap scrolls there.
  await page.getByText('Required field: Account number').click();
  await expect(field(page, 'rs')).toBeInViewport();
  // The account number is missing, so there is nothing that could be saved and no question is
  // asked. What was filled in is kept.
  await page.goBack();
  await expect(saveButton(page)).toBeHidden();

  // The choice of the type is still open behind the form, so the add button isn't needed again.
  await chooseType(page, 'FinanceAccount_0');
  await expect(field(page, 'kpp')).toHaveValue('770101001');
  // Now the form is complete, and the same step back has to ask.
  await field(page, 'rs').fill('40802810900000012345');
  await page.goBack();
  await page.getByText("Don't save").click();
  await expect(saveButton(page)).toBeHidden();
  await chooseType(page, 'FinanceAccount_0');
  await expect(field(page, 'rs')).toHaveValue('40802810900000012345');
  // The empty kpp shows that the draft is gone; it had outlived the first way back.
  await expect(field(page, 'kpp')).toHaveValue('');
});

test('in Belarus the bank details can be reached while the trade register is closed', async ({ page }) => {
  await openMethods(page, 'Belarus');
  // One refusal is enough: the retry on the second tab then gets a proper answer.
  control({ next: { endpoint: 'finance/getShopLegalInfo/', refuse: { msg: 'Closed' } } });
  await edit(page);
  await page.getByTestId('tab_requisites_1').click();
  await page.getByTestId('btn_load_retry').click();
  await expect(page.getByTestId('input_requisites_trade_number')).toBeVisible();
});

test('whoever fetches a number from another app finds the form, also when the look then fails', async ({
  page,
}) => {
  await openMethods(page, 'Spain');
  await edit(page);
  await field(page, 'face').fill('Ada Vidal');
  // The name is unsaved at this point, so a failed reload must not put an error in the place of
  // the form.
  await failLook(page, 'finance/');
  await expect(field(page, 'face')).toHaveValue('Ada Vidal');
});

test('what was typed over an entry of the trade register outlives the app', async ({ page }) => {
  await openMethods(page, 'Belarus');
  // Has to be there before the form is opened, which takes its entries from the register.
  Object.assign(financeOf(BELARUSIAN_SHOP).legalInfo, { trade_number: '111', trade_date: '01.02.2020' });
  await edit(page);
  await page.getByTestId('tab_requisites_1').click();
  await expect(field(page, 'trade_number')).toHaveValue('111');
  await field(page, 'trade_number').fill('765432');
  // Starting again before the draft has been stored would test nothing but the register's entry.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('root'))).toContain('765432');
  await startAgain(page);
  await page.getByTestId('tab_More').click();
  await page.getByTestId('menu_accounts').click();
  await edit(page);
  await page.getByTestId('tab_requisites_1').click();
  // The register still says 111, so the typed number has to win over what is loaded afresh.
  await expect(field(page, 'trade_number')).toHaveValue('765432');
});
