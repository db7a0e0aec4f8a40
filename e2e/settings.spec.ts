/*
 * Changes what a director can change under the Profile tab: the own record, the staff and the
 * shop, up to logging out and leaving the account. Each test but none of the shared steps decides
 * what the marketplace answers, through control or loseAnswer before the button is pressed. The
 * screen then shows what the user is told, and requestsTo shows what was really sent. Several
 * tests hold an answer back and go on working meanwhile, because edits made during a save are the
 * ones most easily lost.
 */
import type { Page } from '@playwright/test';

import { control, expect, login, loseAnswer, test } from './journey';
import { choosePhoto, readRefusal, requestsTo } from './orderScreen';

const WELCOME = 'Automate your sales';

/**
 * Waits for the menu's first row, so that callers can press any row straight away.
 */
async function openMenu(page: Page) {
  await login(page);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.getByTestId('btn_menu_profile')).toBeVisible();
}

test('one’s own name is changed, also after a lost connection, and left behind unsaved only on purpose', async ({
  page,
}) => {
  await openMenu(page);
  await page.getByTestId('btn_menu_profile').click();
  const name = page.getByTestId('input_profile_name');
  await name.fill('Olivia Stone');
  await loseAnswer(page, 'manager/update/', () => page.getByTestId('btn_profile_save').click());
  // The menu is back with the new name, although the answer to the save was lost on the way.
  await expect(page.getByTestId('btn_menu_profile')).toContainText('Olivia Stone');

  // Whoever doesn't wait for the answer stays where they are, and finds a refused name again.
  const back = page.getByRole('button', { name: 'Back' });
  await page.getByTestId('btn_menu_profile').click();
  await name.fill('Nobody');
  const refuse = { msg: 'Your real name, please' };
  // The refusal is decided now but kept back until the release, so it arrives when the user is
  // already on another screen.
  control({ next: { endpoint: 'manager/update/', hold: true, refuse } });
  await page.getByTestId('btn_profile_save').click();
  await back.click();
  await page.getByTestId('menu_about_shop').click();
  control({ release: 'manager/update/' });
  await readRefusal(page, refuse.msg);
  // The refusal is read on top of the shop's form, and that form has to be there still: the answer
  // mustn't pull the user back to the profile.
  await expect(page.getByTestId('btn_about_save')).toBeVisible();
  await back.click();
  await page.getByTestId('btn_menu_profile').click();
  // The refused name is kept as an unsaved draft. Going back then asks about it, and only the
  // choice not to save brings the last saved name back.
  await expect(name).toHaveValue('Nobody');
  await page.goBack();
  await page.getByText("Don't save").click();
  await expect(page.getByTestId('btn_menu_profile')).toContainText('Olivia Stone');
});

test('a photo chosen while the name is being saved stays, and is saved next', async ({ page }) => {
  await openMenu(page);
  await page.getByTestId('btn_menu_profile').click();
  await page.getByTestId('input_profile_name').fill('Olivia Stone');
  // The first save stays open while the photo is picked, so its answer comes back to a form that
  // has changed since.
  control({ next: { endpoint: 'manager/update/', hold: true } });
  await page.getByTestId('btn_profile_save').click();
  await page.getByTestId('btn_profile_photo').click();
  await choosePhoto(page, page.getByText('Gallery', { exact: true }));
  // A blob: address belongs to a picture that the browser itself holds, so this is the chosen
  // photo and not one from the server.
  await expect(page.getByTestId('btn_profile_photo').locator('img').first()).toHaveAttribute('src', /^blob:/);
  control({ release: 'manager/update/' });
  await page.getByTestId('btn_profile_save').click();
  await expect(page.getByTestId('btn_menu_profile')).toContainText('Olivia Stone');
  // The first request carries no file and the second carries one. A photo wiped out by the first
  // answer would give [0, 0], and the exact list also rules out a third request.
  await expect.poll(() => requestsTo('manager/update/').map(({ files }) => files.length)).toEqual([0, 1]);
});

/** Whether the phone has kept a chosen picture, and that it was chosen. */
async function isWrittenDown(picture: Element) {
  const { src } = picture as HTMLImageElement;
  const files = await (await caches.open('kept files')).keys();
  const isFileKept = files.some(({ url }) => url.endsWith(src.replace(/\W+/g, '-')));
  // Both halves are needed: a file that the stored state doesn't mention wouldn't be found again,
  // and a mention without the file would have nothing to show.
  return isFileKept && !!localStorage.getItem('root')?.includes(src);
}

test('a photo that was chosen and not saved outlives the app', async ({ page }) => {
  await openMenu(page);
  const places = [
    {
      row: 'btn_menu_profile',
      photo: 'btn_profile_photo',
      save: 'btn_profile_save',
      endpoint: 'manager/update/',
    },
    { row: 'menu_about_shop', photo: 'btn_about_logo', save: 'btn_about_save', endpoint: 'shop/update/' },
  ];
  for (const { row, photo, save, endpoint } of places) {
    await page.getByTestId(row).click();
    await page.getByTestId(photo).click();
    await choosePhoto(page, page.getByText('Gallery', { exact: true }));
    const picture = page.getByTestId(photo).locator('img').first();
    await expect(picture).toHaveAttribute('src', /^blob:/);
    // The picture is on screen before it is written down, so a reload without this wait could come
    // too early and lose it.
    await expect.poll(() => picture.evaluate(isWrittenDown)).toBe(true);
    await page.reload();
    await page.getByRole('tab', { name: 'Profile' }).click();
    await page.getByTestId(row).click();
    await expect(picture).toHaveAttribute('src', /^blob:/);
    // An image can have an address and still be broken. A width above zero means that the kept
    // file was really read and decoded after the reload.
    await expect
      .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
      .toBeGreaterThan(0);
    await page.getByTestId(save).click();
    // The list has to have exactly one entry, so the photo is sent by the press on save and not
    // already when it is chosen or restored.
    await expect.poll(() => requestsTo(endpoint)).toMatchObject([{ files: ['photo'] }]);
  }
});

test('an account is only left when the marketplace has removed it', async ({ page }) => {
  await openMenu(page);
  await page.getByTestId('btn_menu_profile').click();
  const remove = async () => {
    await page.getByTestId('btn_profile_remove').click();
    await page.getByText('Delete', { exact: true }).click();
  };
  control({ next: { endpoint: 'manager/deleteAccount/', refuse: { msg: 'Deliver your orders first' } } });
  await remove();
  await readRefusal(page, 'Deliver your orders first');

  // No refusal is set up this time. The marketplace only notes the request, so the user stays
  // logged in and can still see the logout button.
  await remove();
  await readRefusal(page, 'Request received');
  await expect(page.getByTestId('btn_logout')).toBeVisible();

  // Now the removal succeeds and the sessions end with it. The user has to land on the welcome
  // screen without the message about an ended session, since leaving was the user's own wish.
  control({ next: { endpoint: 'manager/deleteAccount/', result: {} }, endSessions: true });
  await remove();
  await expect(page.getByText(WELCOME)).toBeVisible();
  await expect(page.getByText('Your session has ended')).toBeHidden();
});

test('who logs out confirms it', async ({ page }) => {
  await openMenu(page);
  await page.getByTestId('btn_menu_profile').click();
  await page.getByTestId('btn_logout').click();
  await page.getByText('Stay logged in').click();
  // Pressing the button again also proves that the first answer closed the question and left the
  // user logged in.
  await page.getByTestId('btn_logout').click();
  await page.getByText('Yes, log out').click();
  await expect(page.getByText(WELCOME)).toBeVisible();
});

test('people are added, changed and removed', async ({ page }) => {
  await openMenu(page);
  await page.getByTestId('menu_staff').click();
  await page.getByTestId('btn_staff_add').click();
  await page.getByTestId('input_staff_phone').fill('+34 (699) 11-12-22');
  await page.getByTestId('radio_staff_role_6').click();
  control({ next: { endpoint: 'shop/update/', refuse: { msg: 'This number works in another shop' } } });
  await page.getByTestId('btn_staff_save').click();
  await expect(page.getByTestId('staff_error')).toHaveText('This number works in another shop');
  // After this refusal the same number can't be sent again: the save button is away until the
  // number is changed.
  await expect(page.getByTestId('btn_staff_save')).toBeHidden();
  await page.getByTestId('input_staff_phone').fill('34699111223');
  await page.getByTestId('btn_staff_save').click();
  await page.getByText('Ok', { exact: true }).click();
  // Only the added person is sent, not the whole staff, with the number as plain digits and the
  // role as a string.
  expect(requestsTo('shop/update/').at(-1)?.body).toEqual({ staff: [{ phone: '34699111223', role: '6' }] });

  const added = page.getByText('+34 699 11 12 23');
  await added.click();
  await page.getByTestId('radio_staff_role_7').click();
  control({ next: { endpoint: 'shop/update/', refuse: { msg: 'Try again later' } } });
  await page.getByTestId('btn_staff_save').click();
  await expect(page.getByTestId('staff_error')).toHaveText('Try again later');
  // Here the refusal leaves the button usable, and the same change is sent a second time without
  // touching the form.
  await expect(page.getByRole('button', { name: 'Done', exact: true })).toBeEnabled();
  await page.getByTestId('btn_staff_save').click();
  await page.getByText('Ok', { exact: true }).click();
  await expect(page.getByRole('button', { name: '+34 699 11 12 23' })).toContainText('Florist');

  await added.click();
  await page.getByTestId('btn_staff_remove').click();
  const confirm = () => page.getByText('Delete', { exact: true }).last().click();
  await loseAnswer(page, 'shop/removeStaff/', confirm, { isDone: true });
  await page.getByText('Ok', { exact: true }).click();
  await expect(added).toBeHidden();
  // A colleague who is still listed shows that the list is there; on an empty screen the check
  // above would pass too.
  await expect(page.getByTestId('staff_103')).toBeVisible();
});

/** The ways to give oneself another role. */
const OWN_ROLE: [string, (page: Page) => Promise<void>][] = [
  ['in the own record', (page) => page.getByTestId('staff_101').click()],
  [
    'by the own number, as if it were somebody new',
    async (page) => {
      await page.getByTestId('btn_staff_add').click();
      await page.getByTestId('input_staff_phone').fill('+34 611 000 101');
    },
  ],
];
for (const [way, open] of OWN_ROLE) {
  test(`a director who becomes a courier ${way} is asked first, and then is one`, async ({ page }) => {
    await openMenu(page);
    await page.getByTestId('menu_staff').click();
    await open(page);
    // Role 6 is the courier's, as the tab at the end shows. Both ways in OWN_ROLE have to lead to
    // the same question, also when the director's number is typed as a new person's.
    await page.getByTestId('radio_staff_role_6').click();
    await page.getByTestId('btn_staff_save').click();
    await page.getByText('Go back', { exact: true }).click();
    // Going back from the question must not have sent anything; the form stays open, so save can
    // be pressed again.
    expect(requestsTo('shop/update/')).toHaveLength(0);
    await page.getByTestId('btn_staff_save').click();
    await page.getByText('Save', { exact: true }).last().click();
    await page.getByText('Ok', { exact: true }).click();
    await expect(page.getByTestId('tab_CourierOrders')).toBeVisible();
  });
}

test('the shop gets a new name and logo, once all of its fields are right', async ({ page }) => {
  await openMenu(page);
  // A colleague's change since the start is seen.
  control({ change: { user: 101, shop: { name_en: 'Peony Shop' } } });
  await page.getByTestId('menu_about_shop').click();
  // Waiting for the colleague's name before typing makes sure that the form has its fresh values
  // and won't be filled over the edits.
  await expect(page.getByTestId('input_about_nameEN')).toHaveValue('Peony Shop');
  await page.getByTestId('input_about_name').fill('Rosa');
  await page.getByTestId('input_about_email').fill('rosa@shop');
  await page.getByTestId('btn_about_save').click();
  await expect(page.getByText('Incorrect email format')).toBeVisible();
  // One wrong field holds back the whole form, the new name included.
  expect(requestsTo('shop/update/')).toEqual([]);

  await page.getByTestId('input_about_email').fill('Rosa@shop.example');
  await page.getByTestId('btn_about_logo').click();
  await choosePhoto(page, page.getByText('Gallery'));
  await page.getByTestId('btn_about_save').click();
  await expect(page.getByText('Data saved')).toBeVisible();
  // The colleague's name_en goes along unchanged with the typed fields. Further fields in the body
  // would pass, as toMatchObject looks only at the ones named.
  expect(requestsTo('shop/update/').at(-1)).toMatchObject({
    body: { name: 'Rosa', name_en: 'Peony Shop', email: 'Rosa@shop.example' },
    files: ['photo'],
  });

  // What is typed while the last change is on its way still waits to be saved.
  await page.getByTestId('input_about_name').fill('Rosa & Co');
  // A colleague's change that isn't seen here yet isn't undone.
  control({
    change: { user: 101, shop: { phone: '34600111222' } },
    next: { endpoint: 'shop/update/', hold: true },
  });
  // This save carries Rosa & Co and is held, so Rosa & Sons is typed while it is still open. Its
  // answer must neither put the older name back nor mark the newer one as saved.
  await page.getByTestId('btn_about_save').click();
  await page.getByTestId('input_about_name').fill('Rosa & Sons');
  control({ release: 'shop/update/' });
  await page.getByTestId('btn_about_save').click();
  // Polled because the second save may go out a little after the press. The phone was never typed
  // here: a body built from the values that the form opened with would put the old phone back over
  // the colleague's.
  await expect
    .poll(() => requestsTo('shop/update/').at(-1)?.body)
    .toEqual({
      name: 'Rosa & Sons',
      name_en: 'Peony Shop',
      email: 'Rosa@shop.example',
      phone: '34600111222',
    });
});
