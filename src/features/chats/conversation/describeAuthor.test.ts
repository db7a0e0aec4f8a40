import type { ChatUser } from '@/store/chats/chatRecords';

import { describeAuthor } from './describeAuthor';

const MANAGERS = { 7: { id: 7, avatar: 'manager.jpg' } };
const TEAM = 'Quenvar Support Team';

test.each<[string, ChatUser | undefined, inSupportChat: (string | undefined)[], elsewhere?: unknown[]]>([
  ['a colleague', { id: 7, type: 'manager', name: 'Leo', avatar: 'leo.jpg' }, ['Leo', 'leo.jpg']],
  ['a customer', { id: 7, type: 'client', name: 'Anna', photo: 'anna.jpg' }, ['Anna', 'anna.jpg']],
  ['a customer who calls herself an admin', { id: 7, type: 'admin', name: 'Anna' }, ['Anna', undefined]],
  [
    'the support',
    { isFB: true, id: 7, type: 'admin', name: 'Ida' },
    ['Ida', 'manager.jpg'],
    [TEAM, undefined],
  ],
  ['the support without a name', { isFB: true, type: 'admin', photo: 'a.jpg' }, [TEAM, 'a.jpg']],
  ['the bot', { isFB: true, id: 7, type: 'bot', name: 'BOT' }, ['Quenvar bot', undefined]],
  ['nobody', undefined, [undefined, undefined]],
])('%s', (_name, user, inSupportChat, elsewhere = inSupportChat) => {
  const seen = [false, true].map((isTeamNamed) => describeAuthor(user, isTeamNamed, MANAGERS));
  expect(seen.map(({ name, photo }) => [name, photo])).toEqual([inSupportChat, elsewhere]);
});
