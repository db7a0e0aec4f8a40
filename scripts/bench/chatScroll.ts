import { control } from '../../marketplace/control';
import { compareLengths } from './lib/compareLengths';

const EMMA = { id: 5011, type: 'client', name: 'Emma Larsen' };
const OLIVIA = { id: 101, type: 'manager', name: 'Olivia Marsh' };

/** A chat as it comes when it is opened, with so many messages of different lengths. */
const talk = (count: number) => ({
  id: 11,
  type: 'shop_client',
  client: EMMA,
  new_messages_count: 0,
  messages: Array.from({ length: count }, (_, index) => ({
    message_id: 1e7 - index,
    type: 'text',
    text: `${count - index}. ${'Tulips, ranunculus and a little eucalyptus. '.repeat(1 + (index % 4))}`,
    date: index * 200 - 1.76e9,
    user: index % 3 ? EMMA : OLIVIA,
  })),
});

void compareLengths({
  name: 'chat',
  parts: 'messages',
  long: 2000,
  short: 20,
  list: 'chat_messages',
  async open(page, count) {
    await page.getByTestId('tab_Chats').click();
    // A chat that was opened before the live channel is there is read once more.
    control({ next: { endpoint: 'chat/info/', times: 2, result: talk(count) } });
    await page.getByTestId('chat_row_1').click();
    await page.getByTestId('chat_messages').getByText(`${count}. Tulips`).waitFor();
  },
});
