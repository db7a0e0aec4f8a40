import type { Locator, Page } from '@playwright/test';

import { say } from '../marketplace/conversation';
import { chats } from '../marketplace/state/chats';
import { TICKET_INFO } from '../marketplace/state/demoChats';
import { shops } from '../marketplace/state/shops';
import { control, expect, login, loseAnswer, type Role, takeAnswer, test } from './journey';
import { readRefusal, requestsTo } from './orderScreen';

const SUPPORT = 1;
const EMMA = 11;
const CAFE = 12;

const isOpen = (chat: number) => chats.find(({ id }) => id === chat)?.isOpen;
const field = (page: Page) => page.getByTestId('input_chat');
const messages = (page: Page) => page.getByTestId('chat_message');
const newest = (page: Page) => messages(page).last();

const chooseChat = (page: Page, name: string) =>
  page
    .getByTestId(/^chat_row_/)
    .filter({ hasText: name })
    .click();

async function openChat(page: Page, name: string, role?: Role) {
  await login(page, role);
  await page.getByTestId('tab_Chats').click();
  await chooseChat(page, name);
}

async function write(page: Page, text: string) {
  await field(page).fill(text);
  await page.getByTestId('btn_chat_send').click();
}

async function choosePhoto(page: Page) {
  const buffer = await page.screenshot({ type: 'jpeg' });
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('btn_chat_add').click();
  await page.getByText('Upload', { exact: true }).click();
  await (await chooser).setFiles({ name: 'bouquet.jpg', mimeType: 'image/jpeg', buffer });
}

test('a customer and two phones of the shop write to each other, with photos', async ({
  page,
  takeAnotherPhone,
}) => {
  const other = await takeAnotherPhone();
  await openChat(page, 'Emma Larsen');
  await expect(page.getByTestId('chat_unread')).toBeVisible();
  await openChat(other, 'Emma Larsen', 'florist');

  control({ say: { chatId: EMMA, text: 'Are you there?' } });
  await expect(newest(page)).toContainText('Are you there?');
  await expect(newest(other)).toContainText('Are you there?');

  await write(page, 'We are!\nGreen it is.');
  await expect(messages(other).filter({ hasText: 'Green it is.' })).toBeVisible();
  await expect(field(page)).toHaveValue('');

  // The photo stays until the marketplace has it.
  await choosePhoto(page);
  control({ next: { endpoint: 'chat/uploadImage/', refuse: { msg: 'Too large' } } });
  await page.getByTestId('btn_photo_done').click();
  await expect(page.getByText('Too large')).toBeVisible();
  await page.getByText('Ok', { exact: true }).click();
  await page.getByTestId('btn_photo_done').click();
  await expect(field(page)).toBeVisible();
  for (const phone of [page, other]) {
    await expect(phone.getByRole('button', { name: 'Photo', exact: true })).toBeVisible();
  }

  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect.poll(() => requestsTo('chat/setManagerOffline/')).toHaveLength(1);
});

test('what was typed outlives a refusal, a lost connection, another chat and a new start', async ({
  page,
}) => {
  await openChat(page, 'Emma Larsen');
  control({ next: { endpoint: 'chat/createMessage/', refuse: { msg: 'Not now' } } });
  await write(page, 'The ribbon is green');
  await page.getByText('Ok', { exact: true }).click();
  await expect(field(page)).toHaveValue('The ribbon is green');

  await loseAnswer(page, 'chat/createMessage/', () => page.getByTestId('btn_chat_send').click());
  await page.getByText('Ok', { exact: true }).click();
  await expect(field(page)).toHaveValue('The ribbon is green');

  await page.getByRole('button', { name: 'Back' }).last().click();
  await page
    .getByTestId(/^chat_row_/)
    .filter({ hasText: 'Daniel' })
    .click();
  await expect(field(page)).toHaveValue('');
  await page.reload();
  await page.getByTestId('tab_Chats').click();
  await page
    .getByTestId(/^chat_row_/)
    .filter({ hasText: 'Emma' })
    .click();
  await expect(field(page)).toHaveValue('The ribbon is green');

  // The message arrives, but its answer is lost: it isn't offered once more.
  const look = takeAnswer(page, 'chat/info/');
  const send = page.getByTestId('btn_chat_send');
  await loseAnswer(page, 'chat/createMessage/', () => send.click(), { isDone: true });
  await expect(newest(page)).toContainText('The ribbon is green');
  await expect(field(page)).toHaveValue('');
  // Nor is anybody told to try again.
  await look;
  await expect(page.getByText(/^Something went wrong/)).toBeHidden();
});

test('what is being sent stands in the conversation, also after another look at the chat', async ({
  page,
}) => {
  await openChat(page, 'Emma Larsen');
  const endpoint = 'chat/createMessage/';
  const text = messages(page).filter({ hasText: 'At nine' });
  const mark = page.getByTestId('chat_under_way');
  control({ next: { endpoint, hold: true } });
  await write(page, 'At nine');
  await expect(mark).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page
    .getByTestId(/^chat_row_/)
    .filter({ hasText: 'Emma' })
    .click();
  await expect(text).toBeInViewport();
  await expect(mark).toHaveAccessibleName('Please wait...');
  control({ release: endpoint });
  await expect(mark).toBeHidden();
  await expect(text).toHaveCount(1);

  // So does a photo whose form was left before it had gone out.
  await choosePhoto(page);
  control({ next: { endpoint: 'chat/uploadImage/', hold: true } });
  await page.getByTestId('btn_photo_done').click();
  await expect.poll(() => requestsTo('chat/uploadImage/')).toHaveLength(1);
  await page.getByRole('button', { name: 'Back' }).last().click();
  const photo = page.getByRole('button', { name: 'Photo', exact: true });
  await expect(photo).toBeInViewport();
  await expect(mark).toBeVisible();
  control({ release: 'chat/uploadImage/' });
  await expect(mark).toBeHidden();
  await expect(photo).toHaveCount(1);
});

test('a photo that is refused when its chat has been left says whose it was, and is there to be sent again', async ({
  page,
}) => {
  await openChat(page, 'Emma Larsen');
  await choosePhoto(page);
  const endpoint = 'chat/uploadImage/';
  control({ next: { endpoint, hold: true, refuse: { msg: 'Too large' } } });
  await page.getByTestId('btn_photo_done').click();
  await expect.poll(() => requestsTo(endpoint)).toHaveLength(1);
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByTestId('tab_More').click();
  control({ release: endpoint });
  await expect(page.getByText('Emma Larsen: Too large')).toBeVisible();
  await page.getByText('Try again', { exact: true }).click();
  await page.getByTestId('btn_photo_done').click();
  await expect.poll(() => requestsTo(endpoint)).toHaveLength(2);
  await expect(page.getByTestId('btn_photo_done')).toBeHidden();
  await expect(page.getByTestId('chat_row_0')).toBeVisible();
});

test('whoever reads older messages stays there, and what came while the phone was away is there', async ({
  page,
}) => {
  control({ say: { chatId: CAFE, text: 'Good morning!' } });
  await openChat(page, 'Café Lumen');
  const list = page.getByTestId('chat_messages');
  const scrollUp = (distance: number) =>
    list.evaluate((element, way) => void (element.scrollTop = -way), distance);
  await scrollUp(1e6);
  await page.getByTestId('btn_chat_earlier').click();
  await expect.poll(() => requestsTo('chat/archiveMessages/')).toHaveLength(1);
  await expect(page.getByTestId('btn_chat_earlier')).toBeAttached();

  await scrollUp(900);
  const read = (await messages(page).nth(-12).elementHandle())!;
  const before = (await read.boundingBox())!.y;
  control({ say: { chatId: CAFE, text: 'One more vase, please' } });
  await expect(messages(page).filter({ hasText: 'One more vase' })).toBeAttached();
  expect(Math.abs((await read.boundingBox())!.y - before)).toBeLessThan(3);

  await write(page, 'Three vases, noted');
  await expect(messages(page).filter({ hasText: 'Three vases, noted' })).toBeInViewport();

  control({ gone: true, say: { chatId: CAFE, text: 'Did you get that?' } });
  control({ gone: false });
  await expect(messages(page).filter({ hasText: 'Did you get that?' })).toBeInViewport();
});

test('an answer of the support is rated, and another question asked', async ({ page }) => {
  await openChat(page, 'Support Team');
  await page.getByTestId('btn_ticket_rate_5').click();
  await page.getByTestId('btn_ticket_rate').click();

  // The help leads to the same chat once more. Whoever comes back from there is still in it.
  await page.getByTestId('btn_ticket_help').click();
  await page.getByTestId('btn_faq_chat').click();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect.poll(() => isOpen(SUPPORT)).toBe(false);
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect.poll(() => isOpen(SUPPORT)).toBe(true);

  await page.getByTestId('btn_ticket_ask').click();

  const question = page.getByTestId('input_ticket');
  const send = page.getByTestId('btn_ticket_send');
  await question.fill('  Opening ');
  await send.click();
  await expect(page.getByText('at least 10 characters')).toBeVisible();
  await question.fill('How do I change my opening hours?');
  control({ next: { endpoint: 'ticket/create/', refuse: { msg: 'Not now' } } });
  await send.click();
  await page.getByText('Ok', { exact: true }).click();
  await expect(question).toHaveValue('How do I change my opening hours?');
  await send.click();

  await expect(messages(page).filter({ hasText: 'How do I change my opening hours?' })).toBeVisible();
  await expect(messages(page).filter({ hasText: 'I am looking into it' })).toBeVisible();
  await expect(field(page)).toHaveValue('');
});

test('an answer of the support that was none has the question opened again', async ({ page }) => {
  await openChat(page, 'Support Team');
  const reopen = page.getByTestId('btn_ticket_reopen');
  control({ next: { endpoint: 'ticket/reopen/', refuse: { msg: 'Busy' } } });
  await reopen.click();
  await readRefusal(page, 'Busy');
  await expect(field(page)).toBeHidden();
  await reopen.click();
  await write(page, 'It still closes at eight');
  await expect(messages(page).filter({ hasText: 'It still closes at eight' })).toBeVisible();
});

test('a shop that leaves its deliveries to the marketplace says whether it asks about one', async ({
  page,
}) => {
  Object.values(shops)[0].isOnlyQvDelivery = true;
  chats.find(({ id }) => id === SUPPORT)!.ticket = undefined;
  await login(page);
  await page.getByTestId('btn_qv_mandatory').click();
  await page.getByTestId('tab_Chats').click();
  await chooseChat(page, 'Support Team');
  await page.getByTestId('btn_ticket_ask').click();
  await page.getByTestId('btn_question_1').click();
  await page.getByTestId('input_ticket').fill('Where is the courier?');
  await page.getByTestId('btn_ticket_send').click();
  await expect(messages(page).filter({ hasText: 'Where is the courier?' })).toBeVisible();
  expect(requestsTo('ticket/create/')).toMatchObject([{ body: { question_type: '1' } }]);
});

test('a complaint about a customer goes out with its reason', async ({ page }) => {
  await openChat(page, 'Emma Larsen');
  await page.getByTestId('btn_chat_actions').click();
  await page.getByText('Submit a complaint').click();
  await page.getByText('Inappropriate').click();
  await expect(page.getByText('Complaint sent')).toBeVisible();
  expect(requestsTo('shopChat/reportMessage/')).toMatchObject([
    { body: { chat_id: String(EMMA), reason_id: '2' } },
  ]);
});

test('the list finds chats by their orders, counts what is new, and puts finished ones away', async ({
  page,
}) => {
  await login(page);
  const rows = page.getByTestId(/^chat_row_/);
  const row = (name: string) => rows.filter({ hasText: name });
  await page.getByTestId('tab_Chats').click();
  await expect(row('Emma Larsen')).toBeVisible();
  // Its chat lies beyond the first page.
  control({ say: { chatId: CAFE, text: 'The usual, please' } });
  await expect(page.getByTestId('chat_row_1')).toContainText('The usual, please');

  await page.getByTestId('btn_chats_search').click();
  await page.getByTestId('input_chats_search').fill('no 503-77');
  await expect(page.getByTestId('input_chats_search')).toHaveValue('50377');
  await expect(row('Emma Larsen')).toBeHidden();
  // News of other chats are counted, but stay out of what was found.
  control({ say: { chatId: EMMA, text: 'Hello?' } });
  await expect(page.getByTestId('tab_chats_1')).toContainText('6');
  await expect(rows).toHaveCount(2);
  await row('Tom Becker').click();
  await page.getByTestId('btn_chat_actions').click();
  await page.getByText('Archive', { exact: true }).last().click();
  await expect(page.getByText('Chat moved to archive')).toBeVisible();
  await page.getByText('Ok', { exact: true }).click();
  await page.getByTestId('btn_chats_search_close').click();
  await expect(row('Emma Larsen')).toBeVisible();

  control({ say: { chatId: EMMA, text: 'One more thing' } });
  await expect(row('Emma Larsen')).toContainText('One more thing');
  await expect(row('Emma Larsen').getByTestId('chats_badge')).toHaveText('4');

  await page.getByTestId('tab_chats_3').click();
  await row('Tom Becker').click();
  await page.getByTestId('btn_chat_unarchive').click();
  await expect(field(page)).toBeVisible();
});

test('a chat that was put away and brought back under another screen is still there', async ({ page }) => {
  await openChat(page, 'Emma Larsen');
  await choosePhoto(page);
  await expect(page.getByTestId('btn_photo_done')).toBeVisible();
  const payload = { chat_id: EMMA };
  control({ publish: { event: 'chat-archive', payload } });
  control({ publish: { event: 'chat-unzip', payload } });
  await page.waitForResponse(/chat\/info/);
  await page.goBack();
  await expect(field(page)).toBeVisible();
  await expect(page.getByText('Chat moved to archive')).toBeHidden();
});

test('a long press copies any message: with a number to call, a photo, a line about a question', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  say(
    chats.find(({ id }) => id === SUPPORT)!,
    TICKET_INFO,
    'The question has been answered',
  );
  control({ say: { chatId: EMMA, text: 'My number is +34 600 000 003' } });
  control({ say: { chatId: EMMA, text: '/pictures/bouquet-roses.svg', isPicture: true } });
  await openChat(page, 'Emma Larsen');
  const copy = async (target: Locator, expected: RegExp) => {
    await target.click({ delay: 700 });
    await expect(page.getByText('Call', { exact: true })).toBeHidden();
    await page.getByText('Copy Text', { exact: true }).click();
    await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toMatch(expected);
  };
  await copy(page.getByRole('link', { name: '+34 600 000 003' }), /^My number is \+34 600 000 003$/);
  await copy(page.getByRole('button', { name: 'Photo', exact: true }).last(), /bouquet-roses\.svg$/);
  await page.getByRole('button', { name: 'Back' }).last().click();
  await chooseChat(page, 'Support Team');
  // The list behind it names the same line.
  await expect(page.getByText('Found it, thank you.')).toBeVisible();
  await copy(page.getByText('The question has been answered').last(), /^The question has been answered$/);
});
