import { openLink } from '@/core/start/openLink';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { links } from '@/platform/links';
import { FB_SERVICES } from '@/platform/services';

jest.mock('@/platform/inAppBrowser', () => ({ inAppBrowser: { isAvailable: jest.fn(), open: jest.fn() } }));
jest.mock('@/platform/links', () => ({ links: { open: jest.fn(async () => true) } }));

const PAGE = 'https://quenvar.example/news';

test.each([
  ['a page, where the phone can show it', PAGE, true, [PAGE], []],
  ['a page, where it can’t', PAGE, false, [], [PAGE]],
  ['another app', 'tg://resolve?domain=shop', true, [], ['tg://resolve?domain=shop']],
])('%s', async (_case, url, isAvailable, inside, outside) => {
  jest.clearAllMocks();
  jest.mocked(inAppBrowser.isAvailable).mockResolvedValue(isAvailable);
  await openLink(url);
  expect(jest.mocked(inAppBrowser.open).mock.calls.flat()).toEqual(inside);
  expect(jest.mocked(links.open).mock.calls.flat()).toEqual(outside);
});

test('a refused page reaches the crash reporter only', async () => {
  const recordError = jest.spyOn(FB_SERVICES.crashlytics, 'recordError');
  const setAttribute = jest.spyOn(FB_SERVICES.crashlytics, 'setAttribute');
  jest.mocked(inAppBrowser.isAvailable).mockResolvedValue(true);
  jest.mocked(inAppBrowser.open).mockRejectedValue(new Error('Refused'));
  await expect(openLink(PAGE)).resolves.toBeUndefined();
  expect(recordError).toHaveBeenCalledTimes(1);
  expect(setAttribute).toHaveBeenCalledWith('[ERROR] open inAppBrowser link', 'Refused');
});
