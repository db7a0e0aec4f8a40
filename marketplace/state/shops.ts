import { now } from '../clock';
import { addressOf, countries, country, inEach, numberHere, price } from '../countries';
import type { Country } from '../countries/Country';
import { HERE } from '../here';
import { keep } from '../keep';
import type { Branch, DeliveryZone, Shop } from './Shop';

const DAY = 24 * 60 * 60;

export const DEMO_SHOP = 1;
export const NEW_SHOP = 2;

export const isDemoShop = (id: number) => id === numberHere(DEMO_SHOP);

export const countryOf = (shop: Shop): Country =>
  countries.find(({ id }) => id === shop.country) ?? countries[0];

const branch = (id: number, street: number, house: number, more: Partial<Branch> = {}): Branch => ({
  id,
  cityId: country().streets[street].city,
  fullAddress: addressOf(street, house),
  is_banned: false,
  is_archive: false,
  is_moderated: true,
  ...more,
});

const zone = (radius: number, cost: number, minutes: number): DeliveryZone => ({
  radius_to: radius,
  delivery_cost: cost,
  delivery_day: 0,
  delivery_time: minutes,
  delivery_start_time: 0,
});

function createDemoShop(): Shop {
  const { id, currency, cities, streets, mobile } = country();
  const [{ lat, lng }] = streets;
  return {
    id: numberHere(DEMO_SHOP),
    name: 'Peony & Fern',
    name_en: 'Peony & Fern',
    phone: `${mobile}234500`,
    email: 'hello@peonyandfern.example',
    photo: `${HERE}/pictures/logo-peony.svg`,
    url: `${HERE}/pages/peony-and-fern`,
    country: id,
    currency,
    city: cities[0].name,
    addresses: [{ id: 0, address: `${addressOf(0, 14)}, ${cities[0].name}`, lat, lng }],
    deliveryZones: [zone(3, price(4), 60), zone(8, price(7), 120), zone(20, price(14), 240)],
    is_pickup_delivery: 1,
    ban: false,
    selfBan: false,
    canUnban: 1,
    isOnlyQvDelivery: false,
    limits: 25,
    moderationStatus: 2,
    moderation_requested: true,
    moderatedFrom: 0,
    shouldShowModerCongrModal: false,
    doneSteps: ['mainData', 'finance', 'products', 'scheduleWeek', 'deliveryZones'],
    reg_time: now() - 400 * DAY,
    branches: [
      branch(1, 0, 14),
      branch(2, 1, 31),
      branch(3, 11, 6, { is_moderated: false }),
      branch(4, 12, 40, { is_archive: true }),
    ],
    activeBranch: 1,
    support_chat_id: 1,
    bot_chat_id: 2,
  };
}

/** A shop that has registered and done nothing yet. */
export const createNewShop = (id: number): Shop => ({
  ...createDemoShop(),
  id,
  name: '',
  name_en: '',
  phone: '',
  email: '',
  photo: '',
  url: `${HERE}/pages/new-shop`,
  city: '',
  addresses: [],
  deliveryZones: [],
  is_pickup_delivery: 0,
  moderationStatus: 0,
  moderation_requested: false,
  doneSteps: [],
  reg_time: now(),
  branches: [],
  support_chat_id: 3,
  bot_chat_id: 4,
});

export const shops = keep((): Record<number, Shop> =>
  Object.fromEntries(
    inEach(() => [createDemoShop(), createNewShop(numberHere(NEW_SHOP))]).map((shop) => [shop.id, shop]),
  ),
);
