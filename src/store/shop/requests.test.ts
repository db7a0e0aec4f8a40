import { didSucceed } from '@/core/request/envelope';
import { fetchCombined, fetchDetails } from '@/store/autocomplete/addressSuggestionActions';
import { getAutocompleteAddressData } from '@/store/autocomplete/selectors';
import type { AppStore } from '@/store/createAppStore';
import { fetchOpalProgramData } from '@/store/opalProgram/fetchOpalProgramData';
import { getOpalProgramData } from '@/store/opalProgram/selectors';
import * as settingActions from '@/store/setting/settingActions';
import { isShopRegistered } from '@/store/shop/isShopRegistered';
import { changeShopClosed, changeShopHidding } from '@/store/shop/openingActions';
import * as shop from '@/store/shop/selectors';
import * as shopActions from '@/store/shop/shopActions';
import * as shopAddressActions from '@/store/shop/shopAddressActions';
import { updateShopDeliveryZoneUpdates } from '@/store/shop/updateShopDeliveryZoneUpdates';
import type { RootState } from '@/store/types';
import { getUserName, getUserPhoto, getUserRemoveInfo } from '@/store/userNew/selectors';
import { fetchUserRemove, profileUpdate } from '@/store/userNew/userActions';
import { getVorlyLink, isVorlyBannerVisible } from '@/store/vorly/selectors';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';
import { ownQuery } from '@/test/ownQuery';
import { until } from '@/test/until';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

/** That of the tests' phone, as the server numbers it. */
const COUNTRY = '199';

const DIRECTOR = '34600000001';
const MANAGER = '34600000004';
const NEW_DIRECTOR = '34600000009';

const PHOTO = { path: 'photos/logo.png', mime: 'image/png' };

let store: AppStore;
const read = <T>(select: (state: RootState) => T) => select(store.getState());

/** The newest request as the server took it: what it asked for beside the session, and its body. */
async function sent(endpoint: string) {
  const request = await marketplace.received(endpoint);
  if (!request) return undefined;
  const { method, base, query, body, files } = request;
  return { request: `${method} ${base}`, query: ownQuery(query), body, files };
}

const detailsOfAddress = () => until(() => !read(shop.isShopAddressAutocompleteFetching));

const toServer = (request: string, more: object = {}) => ({
  request,
  query: {},
  body: {},
  files: [],
  ...more,
});

beforeAll(marketplace.start);
afterAll(marketplace.stop);

describe('the demo shop', () => {
  beforeEach(async () => {
    await marketplace.control({ reset: true });
    store = await openShop(DIRECTOR);
  });

  test('is described by login and by its own request', async () => {
    expect(read(shop.getShopBanners)).toMatchObject({ druvoBanner: false });
    expect(read(shop.getShopBanners).druvoBannerLink).toMatch(/^http/);
    expect(read(shop.getNewRegModerationStatus)).toBe(-1);
    await store.dispatch(shopActions.fetch());
    expect(await sent('shop/')).toEqual(toServer('POST main'));
    expect(read(shop.getShopBanners)).toMatchObject({ druvoBanner: true });
    expect(read(shop.getShopBanners).druvoBannerLink).toMatch(/^http/);
    expect(read(shop.getShopEmailRef)).toBe('hello@peonyandfern.example');
    expect(read(isShopRegistered)).toEqual([]);
    expect(read(isVorlyBannerVisible)).toBe(true);
    expect(read(getVorlyLink)).toMatch(/^http/);
  });

  test('changes its names and contacts', async () => {
    await store.dispatch(shopActions.nameAndRefCodeUpdate({ name: 'Ivy & Co' }));
    expect(await sent('shop/update/')).toEqual(
      toServer('POST main', { body: { name: 'Ivy & Co', inviteCode: '' } }),
    );
    expect(read(shop.getShopName)).toBe('Ivy & Co');

    await store.dispatch(shopActions.phoneAndNameUpdate('34961', 'Ivy'));
    expect(await sent('shop/update/')).toEqual(
      toServer('POST main', { body: { phone: '34961', name: 'Ivy' } }),
    );
    expect([read(shop.getShopPhone), read(shop.getShopName)]).toEqual(['34961', 'Ivy']);

    await store.dispatch(shopActions.emailUpdate('no address'));
    expect(read(shop.getShopEmail).updateStatus.hasError).toBe(true);
  });

  test('changes what is said about it, with or without a logo', async () => {
    const fields = { name: 'Ivy', name_en: 'Ivy', email: 'ivy@example.com', phone: '34961' };
    await store.dispatch(shopActions.updateShopInfoAboutData(fields, { path: 'logo.png' }));
    expect(await sent('shop/update/')).toEqual(toServer('POST main', { body: fields }));
    const logo = read(shop.getShopLogo);

    await store.dispatch(shopActions.updateShopInfoAboutData({ name: 'Ivy' }, PHOTO));
    expect((await sent('shop/update/'))?.files).toEqual(['photo']);
    expect(read(shop.getShopLogo)).not.toBe(logo);
    // What wasn't sent stays.
    expect([read(shop.getShopName), read(shop.getShopPhone)]).toEqual(['Ivy', fields.phone]);
  });

  test('moves to another branch, which only a director may do', async () => {
    await store.dispatch(shopActions.fetch());
    expect(read(shop.getShopFilialData)?.active).toMatchObject({ id: 1 });
    await store.dispatch(shopActions.switchFilial(2));
    expect(await sent('shop/switchFilial/')).toEqual(toServer('POST main', { body: { id: '2' } }));
    expect(read(shop.getShopFilialData)?.active).toMatchObject({ id: 2, fullAddress: 'Carrer de Cuba, 31' });
    expect(read(shop.getShopFilialData)?.items).toHaveLength(3);

    store = await openShop(MANAGER);
    await store.dispatch(shopActions.fetch());
    expect(read(shop.getShopFilialData)).toBeNull();
  });

  test('closes and opens', async () => {
    await store.dispatch(changeShopClosed(true));
    expect(await sent('manager/updateSettings/')).toEqual(toServer('POST main', { body: { selfBan: '1' } }));
    expect([read(shop.isShopClosed), read(shop.isShopBanned), read(shop.isShopLocked)]).toEqual([
      true,
      true,
      false,
    ]);
    await store.dispatch(changeShopClosed(false));
    expect(await sent('manager/updateSettings/')).toEqual(toServer('POST main', { body: { unban: '1' } }));
    expect(read(shop.isShopClosed)).toBe(false);
    await store.dispatch(changeShopHidding(3, 0, 'On holiday'));
    expect((await sent('manager/updateSettings/'))?.body).toEqual({
      selfBanDays: '3',
      selfBanForever: '0',
      selfBanComment: 'On holiday',
      selfBan: '1',
    });
    expect(read(shop.isShopClosed)).toBe(true);
  });

  test('shows the partner programme', async () => {
    await store.dispatch(fetchOpalProgramData());
    expect(await sent('progress/opalProgram/')).toEqual(toServer('POST main'));
    expect(read(getOpalProgramData).title).toBe('One chain, many florists');
  });

  test('lets its people change their profile and ask to be removed', async () => {
    expect(await store.dispatch(profileUpdate({ name: '', photo: PHOTO }))).toBeUndefined();
    expect(await sent('manager/update/')).toBeUndefined();
    await store.dispatch(profileUpdate({ name: 'Olive', photo: PHOTO }));
    expect(await sent('manager/update/')).toEqual(
      toServer('POST main', { body: { name: 'Olive' }, files: ['photo'] }),
    );
    expect(read(getUserName)).toBe('Olive');
    expect(read(getUserPhoto)).toContain('/files/');
    await store.dispatch(fetchUserRemove());
    expect(await sent('manager/deleteAccount/')).toEqual(toServer('POST main'));
    expect(read(getUserRemoveInfo).title).toBe('Request received');
  });
});

describe('a new shop', () => {
  beforeEach(async () => {
    await marketplace.control({ reset: true });
    store = await openShop(NEW_DIRECTOR);
    await store.dispatch(settingActions.fetchInfo());
  });

  test('finds its address by typing', async () => {
    await store.dispatch(fetchCombined('pau & 14'));
    expect(await sent('geocoder/autocomplete/')).toEqual(
      toServer('GET second', { query: { input: 'pau & 14', countryId: COUNTRY } }),
    );
    await store.dispatch(fetchCombined('Pau 14'));
    const [suggestion] = read(getAutocompleteAddressData);
    expect(suggestion).toMatchObject({ input: 'Carrer de la Pau, 14', isNewFormat: true });

    const outcome = await store.dispatch(fetchDetails('0-7'));
    expect(outcome?.value?.data.result).toMatchObject({ is_valid: true, city_id: 1 });

    store.dispatch(shopAddressActions.setShopAutocompleteAddress({ ...suggestion, is_valid: true }));
    expect(read(shop.getShopAddressAutocompleteAddressFull)).not.toHaveProperty('is_valid');
    await detailsOfAddress();
    expect(await sent('geocoder/byKey/')).toEqual(
      toServer('GET second', { query: { geoId: suggestion.geo_id } }),
    );
    expect(read(shop.getShopAddressAutocompleteAddressFull)).toMatchObject({ is_valid: true, city_id: 1 });
    expect(read(shop.getShopAddressAutocompleteAddressValue)).toBe('Carrer de la Pau, 14, Valencia');

    // Chosen once more at once, it isn't left without them.
    store.dispatch(shopAddressActions.setShopAutocompleteAddress(suggestion));
    await detailsOfAddress();
    expect(read(shop.getShopAddressAutocompleteAddressFull)).toMatchObject({ is_valid: true, city_id: 1 });
  });

  test('details of an address that was left for another one are not mixed into it', async () => {
    await marketplace.control({ next: { endpoint: 'geocoder/byKey/', delay: 100 } });
    store.dispatch(
      shopAddressActions.setShopAutocompleteAddress({ input: 'Carrer de la Pau', geo_id: '0-7' }),
    );
    store.dispatch(shopAddressActions.setShopAutocompleteAddress({ input: 'My own place', geo_id: '' }));
    await detailsOfAddress();
    expect(read(shop.getShopAddressAutocompleteAddressFull)).toEqual({ input: 'My own place', geo_id: '' });
  });

  test('finds its address on the map', async () => {
    const { fetchShopAutocompleteAddressByCoords: find } = shopAddressActions;
    await store.dispatch(find({ lat: 39.4631, lng: -0.375 }));
    expect(await sent('geocoder/byCoordinate/')).toEqual(
      toServer('GET second', { query: { lat: '39.46310', lng: '-0.37500', countryId: COUNTRY } }),
    );
    const found = read(shop.getShopAddressAutocompleteAddressFull);
    expect(found).toMatchObject({ isNewFormat: true, location: { lat: 39.4631, lng: -0.375 } });
    await marketplace.control({ next: { endpoint: 'geocoder/byCoordinate/', refuse: {} } });
    await store.dispatch(find({ lat: 1, lng: 1 }));
    expect(read(shop.getShopAddressAutocompleteAddressFull)).toBe(found);
  });

  test('goes through its registration', async () => {
    expect(read(isShopRegistered)).toEqual(['mainData']);
    await store.dispatch(shopActions.fetch());
    expect([read(shop.isRegStepsActive), read(shop.getShopNewRegActiveStep)]).toEqual([true, 'mainData']);

    const place = { city_id: 1, address: 'Carrer de Cuba, 7', lat: 39.4, lng: -0.3 };
    const data = { ...place, name: 'Rosa', is_pickup_delivery: 1 };
    await store.dispatch(shopActions.updateMainData(data));
    expect((await sent('shop/update/'))?.body).toEqual({
      city_id: '1',
      address: 'Carrer de Cuba, 7',
      lat: '39.4',
      lng: '-0.3',
      name: 'Rosa',
      is_pickup_delivery: '1',
    });
    expect(read(shop.getShopAddress)).toEqual({
      city: 'Valencia',
      addresses: [{ address: 'Carrer de Cuba, 7' }],
    });
    expect(read(shop.getShopDelivery)).toEqual({ is_pickup_delivery: 1 });
    expect(read(shop.getShopName)).toBe('Rosa');
    expect(read(isShopRegistered)).not.toContain('mainData');

    const zone = { shop_id: 2, radius_to: '3', delivery_cost: '350', delivery_day: 0, delivery_time: 60 };
    const outcome = await store.dispatch(updateShopDeliveryZoneUpdates(zone));
    expect(didSucceed(outcome)).toBe(true);
    expect((await sent('shop/updateDeliveryZone/'))?.body).toEqual({
      shop_id: '2',
      radius_to: '3',
      delivery_cost: '350',
      delivery_day: '0',
      delivery_time: '60',
    });
    expect(read(shop.getShopDeliveryZoneUpdateStatus).isSuccessful).toBe(true);

    await store.dispatch(shopActions.sendModerationRequest());
    expect(await sent('shop/moderate/')).toEqual(toServer('POST main'));
    expect(read(shop.getShopModeration)).toMatchObject({ onModeration: true, wasModerationFetched: true });
    expect(read(isShopRegistered)).toEqual([]);

    // The address comes back with the next start.
    store = await openShop(NEW_DIRECTOR);
    await store.dispatch(shopAddressActions.fetch());
    expect(await sent('shop/address/')).toEqual(toServer('GET main'));
    expect(read(shop.getShopAddressForRegInit).address.short).toBe('Carrer de Cuba, 7');
  });

  test('confirms the congratulation', async () => {
    await marketplace.control({ next: { endpoint: 'shop/', result: { shouldShowModerCongrModal: 1 } } });
    await store.dispatch(shopActions.fetch());
    expect(read(shop.shouldShowModerCongrModal)).toBe(true);
    await store.dispatch(shopActions.fetchCongrModalHiding());
    expect(await sent('shop/disableShowModerCongrModal/')).toEqual(toServer('POST main'));
    expect(read(shop.shouldShowModerCongrModal)).toBe(false);
  });
});
