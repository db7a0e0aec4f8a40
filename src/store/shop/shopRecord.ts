import type { ChatSettings } from '@/store/chats/chatSettings';
import type { Flag } from '@/store/sessionTypes';

export interface Branch {
  id?: number;
  fullAddress?: string;
  is_banned?: Flag;
  is_archive?: Flag;
  is_moderated?: Flag;
}

export interface BranchCity {
  cityId: number;
  cityName: string;
  items: Branch[];
}

/** The shop's branches by city, and the one that the session works in. */
export interface Branches {
  active: Branch;
  items: BranchCity[];
}

export interface JobsOffer {
  shouldShow: Flag;
  shouldShowLabel: Flag;
  link: string;
}

/** Which banners the shop is shown, and where they lead. */
export interface Banners {
  attributes: Flag;
  partnersTg: Flag;
  druvoBanner: Flag;
  qvSchoolBanner: Flag;
  partnersTgLink: string;
  attributesLink: string;
  druvoBannerLink: string;
  qvSchoolBannerLink: string;
  sellerBlogLink: string;
}

/** How far a new shop has come with its registration. */
export interface RegistrationGuide {
  /** The step to do next; empty when all are done. */
  activeStep: string;
  zonesSettingsLink: string;
  zonesInstructionsLink: string;
  zonesMessagePattern: string;
}

/** The shop as its own request answers it. */
export interface ShopRecord {
  name?: string;
  name_en?: string;
  phone?: string;
  url?: string;
  email?: string;
  is_pickup_delivery?: number;
  can_rent?: Flag;
  filial?: Partial<Branches>;
  jobs?: Partial<JobsOffer>;
  lite_mode?: Flag;
  banners?: Partial<Banners>;
  shouldShowModerCongrModal?: Flag;
  reg?: RegistrationGuide;
  moderationStatus?: number | string;
  is_ticket_enabled?: Flag;
  misc?: { chat?: ChatSettings };
  isOnlyQvDelivery?: Flag;
  vorly?: { status?: Flag; showStatus?: Flag; showBannerLink?: Flag; appDeepLink?: string };
}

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
