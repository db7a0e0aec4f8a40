import { HERE } from '../here';
import { keep } from '../keep';

export type Shop = {
  id: number;
  name: string;
  name_en: string;
  phone: string;
  email: string;
  photo: string;
  url: string;
  country: number;
  currency: string;
  city: string;
  addresses: { id: number; address: string; lat: number; lng: number }[];
  is_pickup_delivery: 0 | 1;
  ban: boolean;
  selfBan: boolean;
  canUnban: 0 | 1;
  /** Orders that the shop may still take today. */
  limits: number;
  /** 0: registration steps to do, 1: the marketplace is looking at the shop, 2: open for orders. */
  moderationStatus: 0 | 1 | 2;
  moderation_requested: boolean;
  shouldShowModerCongrModal: boolean;
  activeStep: string;
  reg_time: number;
  branches: { id: number; name: string; address: string }[];
  activeBranch: number;
  support_chat_id: number;
  bot_chat_id: number;
};

const DAY = 24 * 60 * 60;
const SPAIN = 87;

export const DEMO_SHOP = 1;
export const NEW_SHOP = 2;

const createShops = (): Record<number, Shop> => {
  const now = Math.floor(Date.now() / 1000);
  const demo: Shop = {
    id: DEMO_SHOP,
    name: 'Peony & Fern',
    name_en: 'Peony & Fern',
    phone: '34961234500',
    email: 'hello@peonyandfern.example',
    photo: `${HERE}/pictures/logo-peony.svg`,
    url: `${HERE}/shops/peony-and-fern`,
    country: SPAIN,
    currency: 'EUR',
    city: 'Valencia',
    addresses: [{ id: 1, address: 'Carrer de la Pau 14, Valencia', lat: 39.4736, lng: -0.3733 }],
    is_pickup_delivery: 1,
    ban: false,
    selfBan: false,
    canUnban: 1,
    limits: 25,
    moderationStatus: 2,
    moderation_requested: true,
    shouldShowModerCongrModal: false,
    activeStep: '',
    reg_time: now - 400 * DAY,
    branches: [
      { id: 1, name: 'Peony & Fern', address: 'Carrer de la Pau 14' },
      { id: 2, name: 'Peony & Fern Ruzafa', address: 'Carrer de Cuba 31' },
    ],
    activeBranch: 1,
    support_chat_id: 1,
    bot_chat_id: 2,
  };
  const fresh: Shop = {
    ...demo,
    id: NEW_SHOP,
    name: '',
    name_en: '',
    phone: '',
    email: '',
    photo: '',
    city: '',
    addresses: [],
    is_pickup_delivery: 0,
    moderationStatus: 0,
    moderation_requested: false,
    activeStep: 'mainData',
    reg_time: now,
    branches: [],
    support_chat_id: 3,
    bot_chat_id: 4,
  };
  return { [DEMO_SHOP]: demo, [NEW_SHOP]: fresh };
};

export const shops = keep(createShops);
