import { askUntilAnswered } from '@/store/askUntilAnswered';
import { lookAgain } from '@/store/changes/lookAgain';
import { CHATS_APIS_fetchChat } from '@/store/chats/chatActions';
import { getChatItem_APIS } from '@/store/chats/selectors';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';
import { until } from '@/test/until';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();
const CHAT = 11;

test('an answer that a later question has overtaken is asked for again when that one gets none', async () => {
  await marketplace.control({ forgetRequests: true, next: { endpoint: 'chat/info/', hold: true } });
  const asked = shop.dispatch(askUntilAnswered('chat', CHATS_APIS_fetchChat(CHAT)));
  await until(() => marketplace.received('chat/info/'));
  await marketplace.control({ next: { endpoint: 'chat/info/', lose: true } });
  await shop.dispatch(CHATS_APIS_fetchChat(CHAT)).catch(() => undefined);
  await marketplace.control({ release: 'chat/info/' });
  const hurry = setInterval(lookAgain, 20);
  await asked;
  clearInterval(hurry);
  expect(shop.read((state) => getChatItem_APIS(state, CHAT))).toBeDefined();
});
