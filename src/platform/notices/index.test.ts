import type { NotificationResponse } from 'expo-notifications';

const mockPhone: { last: NotificationResponse | null } = { last: null };
jest.mock('expo-notifications', () => ({
  setNotificationHandler: jest.fn(),
  getLastNotificationResponse: () => mockPhone.last,
  clearLastNotificationResponse: () => (mockPhone.last = null),
  addNotificationResponseReceivedListener: () => ({ remove: jest.fn() }),
}));

const tap = (identifier: string) =>
  ({
    notification: { request: { identifier, trigger: null, content: { data: { about: identifier } } } },
  }) as unknown as NotificationResponse;

/** Starts the app as a new process; Android names the notice that started it. */
async function start(identifier: string): Promise<unknown[]> {
  mockPhone.last = tap(identifier);
  const opened: unknown[] = [];
  // The storage outlives the process.
  const storage = jest.requireMock('@react-native-async-storage/async-storage');
  jest.resetModules();
  jest.doMock('@react-native-async-storage/async-storage', () => storage);
  const { notices } = jest.requireActual<typeof import('@/platform/notices')>('@/platform/notices');
  const stop = notices.onTap(({ data }) => opened.push(data.about));
  // It may as well open nothing, so there is nothing else to wait for.
  await new Promise((resolve) => setTimeout(resolve, 20));
  stop();
  return opened;
}

test('a notice opens what it is about once, however often Android starts the app by it', async () => {
  expect(await start('first')).toEqual(['first']);
  expect(await start('second')).toEqual(['second']);
  expect(await start('first')).toEqual([]);
});
