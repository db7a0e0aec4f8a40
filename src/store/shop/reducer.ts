import { integer } from '@/core/answers/readers';
import { combineReducers } from '@/core/store/combineReducers';
import { createReducer, createSubmitReducer, on, onDone, onFailed, take } from '@/core/store/reducerToolkit';
import { ofShop } from '@/core/store/slice';
import { KNOWN_USERS, SESSIONS } from '@/store/sessionRequests';
import type { SessionShop } from '@/store/sessionTypes';
import {
  aboutShop,
  branchSwitch,
  deliveryZone,
  mainData,
  phoneAndName,
  shopEmail,
  shopHiding,
  shopName,
  shopOpening,
  shopRecord,
} from '@/store/shop/shopRequests';
import { address } from '@/store/shop/addressReducer';
import { banners, offertaLink, privacyLink } from '@/store/shop/linkReducers';
import { moderation, newReg } from '@/store/shop/registrationReducers';
import type { Branches, JobsOffer } from '@/store/shop/shopRecord';

interface Ban {
  /** The marketplace has closed the shop. */
  ban: boolean;
  /** The shop has closed itself. */
  selfBan: boolean;
  /** The shop may open itself again. */
  canUnban: boolean;
}

const readBan = (state: Ban, { shop = {} }: { shop?: Partial<SessionShop> }): Ban => ({
  ban: Boolean(shop.ban ?? state.ban),
  selfBan: Boolean(shop.selfBan ?? state.selfBan),
  canUnban: shop.canUnban == null || Number(shop.canUnban) !== 0,
});

const ban = createReducer<Ban>(
  { ban: false, selfBan: false, canUnban: false },
  on(SESSIONS, readBan),
  on([shopOpening, shopHiding], readBan),
);

const delivery = createReducer<{ is_pickup_delivery: number }>(
  { is_pickup_delivery: 0 },
  on(shopRecord, (state, { is_pickup_delivery }) => ({
    is_pickup_delivery: is_pickup_delivery ?? state.is_pickup_delivery,
  })),
  onDone(mainData, (state, { is_pickup_delivery }) => ({
    is_pickup_delivery: is_pickup_delivery ?? state.is_pickup_delivery,
  })),
);

const branches = createReducer<Branches>(
  { active: {}, items: [] },
  on(shopRecord, (state, { filial }) =>
    filial?.active ? { active: filial.active, items: filial.items ?? [] } : state,
  ),
  on(branchSwitch, (state, active) => ({ ...state, active: { ...active } })),
  // The answer may be lost: only the shop's record tells then.
  onFailed(branchSwitch, (state) => ({ ...state, active: {} })),
);

const jobs = createReducer<JobsOffer>(
  { shouldShow: false, shouldShowLabel: false, link: '' },
  on(shopRecord, (state, { jobs: offer }) => {
    const { shouldShow, shouldShowLabel = false, link } = offer ?? {};
    return shouldShow && link ? { shouldShow, shouldShowLabel, link } : state;
  }),
);

/** The shop that the signed-in user works for. */
const reducer = combineReducers({
  address,
  ban,
  banners,
  catalogLink: createReducer<NonNullable<SessionShop['shop_catalog_link']>>(
    {},
    take(SESSIONS, (answer) => answer.shop?.shop_catalog_link),
  ),
  country: combineReducers({
    id: createReducer<number>(
      0,
      take(SESSIONS, (answer) => integer(answer.shop?.country)),
      take(mainData, (answer) => integer(answer.shop?.country)),
    ),
  }),
  delivery: combineReducers({ value: delivery }),
  deliveryZone: combineReducers({ status: createSubmitReducer(deliveryZone) }),
  email: combineReducers({
    updateStatus: createSubmitReducer(shopEmail),
    value: createReducer<string>(
      '',
      take(shopRecord, ({ email }) => email),
      onDone(aboutShop, (state, { email }) => email ?? state),
    ),
  }),
  filial: combineReducers({ data: branches }),
  id: createReducer<number>(
    0,
    take(SESSIONS, (answer) => answer.shop?.id),
  ),
  /** Its record has been read in this run. */
  isKnown: createReducer<boolean>(
    false,
    onDone(shopRecord, () => true),
  ),
  jobs,
  liteMode: createReducer<boolean>(
    false,
    take(shopRecord, ({ lite_mode }) => lite_mode),
  ),
  logo: combineReducers({
    updateStatus: createSubmitReducer(aboutShop),
    value: createReducer<string>(
      '',
      on(KNOWN_USERS, (_state, answer) => answer.shop?.photo ?? ''),
      take(aboutShop, (answer) => answer.shop?.photo),
    ),
  }),
  mainAssortment: combineReducers({
    data: combineReducers({
      can_rent: createReducer<boolean>(
        false,
        take(shopRecord, ({ can_rent }) => can_rent),
      ),
    }),
  }),
  moderation,
  name: combineReducers({
    value: createReducer<string>(
      '',
      take(SESSIONS, (answer) => answer.shop?.name),
      take([phoneAndName, shopName, mainData], (answer) => answer.shop?.name),
      take(shopRecord, ({ name }) => name),
      onDone(aboutShop, (state, { name }) => name ?? state),
    ),
    value_en: createReducer<string>(
      '',
      take(shopRecord, ({ name_en }) => name_en),
      onDone(aboutShop, (state, { name_en }) => name_en ?? state),
    ),
    status: createSubmitReducer(shopName),
  }),
  newReg,
  offertaLink,
  phone: createReducer<string>(
    '',
    take(KNOWN_USERS, (answer) => answer.shop?.phone),
    take(phoneAndName, (answer) => answer.shop?.phone),
    take(shopRecord, ({ phone }) => phone),
    onDone(aboutShop, (state, { phone }) => phone ?? state),
  ),
  privacyLink,
  regTime: createReducer<number>(
    0,
    take(SESSIONS, (answer) => integer(answer.shop?.reg_time)),
  ),
  url: createReducer<string>(
    '',
    take(shopRecord, ({ url }) => url),
  ),
  zeroTaxBlogPost: createReducer<string>(
    '',
    take(KNOWN_USERS, ({ zero_commission_blog_link: link }) => link || undefined),
  ),
});

export const shop = ofShop(reducer);
