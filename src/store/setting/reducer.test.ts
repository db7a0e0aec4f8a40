import { SETTING_CHANGE_DEV_BRANCH, SETTING_INIT_FETCH } from '@/core/store/actionTypes';
import { setting } from '@/store/setting/reducer';

const start = setting(undefined, { type: 'none' });
const { DOMAIN, DEV_BRANCH } = start.API;

const settled = (result: unknown) =>
  setting(start, { type: `${SETTING_INIT_FETCH}_FULFILLED`, payload: { data: { result } } });

test.each([
  ['the same domain', { domain: DOMAIN }, { DOMAIN, DEV_BRANCH }],
  ['no domain', {}, { DOMAIN, DEV_BRANCH }],
  ['no result', undefined, { DOMAIN, DEV_BRANCH }],
  ['a branch', { domain: 'new-shop-api.dev.example' }, { DOMAIN: 'dev.example', DEV_BRANCH: 'new-shop' }],
  ['no branch', { domain: 'api.other.example' }, { DOMAIN: 'other.example', DEV_BRANCH: '' }],
])('settings with %s make the app ready', (_, result, place) => {
  expect(settled(result).API).toEqual({ ...place, IS_READY: true });
});

test.each([
  [{ mapProviderId: 'google', country_id: 1 }, 'google'],
  [{ mapProviderId: 'other', country_id: '3' }, 'yandex'],
  [{ country_id: 43 }, 'mapbox'],
])('the map of %p is %s', (result, provider) => {
  expect(settled(result).mapProvider).toBe(provider);
});

test('an empty link leaves the marketplace’s own page', () => {
  const { offertaLink, privacyLink } = settled({ offerta_link: '', privacy_link: 'p' });
  expect([offertaLink, privacyLink]).toEqual([start.offertaLink, 'p']);
  expect(start.offertaLink).toMatch(/\/en\/docs\/agency-agreement\/$/);
});

test('a new request or an empty branch', () => {
  const ready = settled({});
  expect(setting(ready, { type: `${SETTING_INIT_FETCH}_PENDING` }).API.IS_READY).toBe(false);
  const change = (devBranch: string) =>
    setting(ready, { type: SETTING_CHANGE_DEV_BRANCH, payload: { devBranch } }).API.DEV_BRANCH;
  expect([change('roses'), change('')]).toEqual(['roses', DEV_BRANCH]);
});
