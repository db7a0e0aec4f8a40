import {
  flag,
  integer,
  into,
  list,
  needed,
  or,
  part,
  record,
  text,
  type Content,
} from '@/core/answers/readers';
import { chatSettings } from '@/store/chats/chatSettings';

export const branch = record({
  id: integer,
  fullAddress: text,
  is_banned: flag,
  is_archive: flag,
  is_moderated: flag,
});
export type Branch = Content<typeof branch>;

const branchCity = record({ cityId: needed(integer), cityName: or(text, ''), items: or(list(branch), []) });

/** The shop's branches by city, and the one that the session works in. */
const branches = record({ active: branch, items: list(branchCity) });
export type Branches = Required<Content<typeof branches>>;

const jobsOffer = record({ shouldShow: flag, shouldShowLabel: flag, link: text });
export type JobsOffer = Required<Content<typeof jobsOffer>>;

/** Which banners the shop is shown, and where they lead. */
const banners = part(
  record({
    attributes: flag,
    partnersTg: flag,
    druvoBanner: flag,
    qvSchoolBanner: flag,
    partnersTgLink: text,
    attributesLink: text,
    druvoBannerLink: text,
    qvSchoolBannerLink: text,
    sellerBlogLink: text,
  }),
);
export type Banners = { [K in keyof Content<typeof banners>]-?: NonNullable<Content<typeof banners>[K]> };

/** How far a new shop has come with its registration. */
const registrationGuide = record({
  /** The step to do next; empty when all are done. */
  activeStep: or(text, ''),
  zonesSettingsLink: or(text, ''),
  zonesInstructionsLink: or(text, ''),
  zonesMessagePattern: or(text, ''),
});
export type RegistrationGuide = Content<typeof registrationGuide>;

/** The shop as its own request answers it. */
export const shopContent = part(
  record({
    name: text,
    name_en: text,
    phone: text,
    url: text,
    email: text,
    is_pickup_delivery: into(flag, Number),
    can_rent: flag,
    filial: branches,
    jobs: jobsOffer,
    lite_mode: flag,
    banners,
    shouldShowModerCongrModal: flag,
    reg: registrationGuide,
    moderationStatus: integer,
    is_ticket_enabled: flag,
    misc: record({ chat: chatSettings }),
    isOnlyQvDelivery: flag,
    vorly: record({ status: flag, showStatus: flag, showBannerLink: flag, appDeepLink: text }),
  }),
);
export type ShopRecord = Content<typeof shopContent>;

/** What a registration sends about the shop: each field only when it is known. */
export interface MainData {
  city_id?: number;
  address?: string;
  lat?: number | string;
  lng?: number | string;
  name?: string;
  is_pickup_delivery?: number;
}

export interface AboutShop {
  name?: string;
  name_en?: string;
  email?: string;
  phone?: string;
}
