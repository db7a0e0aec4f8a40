import type { TextKey } from '@/core/texts/TextKey';
import { RU_FNS_BAN_STATUS, type TaxBinding } from '@/store/financeNew/types';

export interface BanNote {
  kind?: 'warning';
  title: TextKey;
  text: TextKey;
  /** What a link below it opens. */
  link?: 'tax service' | 'support';
}

const { EMPTY, DISCONNECTED_ACCOUNT, LOST_SELF_STATUS, BUSINESS_OPENED } = RU_FNS_BAN_STATUS;

const OTHER_REGIME: BanNote = {
  title: 'profile.requisites.reconnect_fns.edit_status_banner.title',
  text: 'profile.requisites.reconnect_fns.edit_status_banner.self_employed_text',
  link: 'support',
};

const NOTES: Record<string, BanNote[]> = {
  [EMPTY]: [],
  [DISCONNECTED_ACCOUNT]: [
    {
      title: 'profile.requisites.reconnect_fns.need_access_banner.title',
      text: 'profile.requisites.reconnect_fns.need_access_banner.self_employed_text',
    },
  ],
  [LOST_SELF_STATUS]: [
    {
      kind: 'warning',
      title: 'profile.requisites.reconnect_fns.lost_status_banner.self_employed_title',
      text: 'profile.requisites.reconnect_fns.lost_status_banner.self_employed_text',
      link: 'tax service',
    },
    OTHER_REGIME,
  ],
  [BUSINESS_OPENED]: [
    {
      kind: 'warning',
      title: 'profile.requisites.reconnect_fns.changed_status_banner.title',
      text: 'profile.requisites.reconnect_fns.changed_status_banner.text',
    },
    OTHER_REGIME,
  ],
};

/** Why the tax service has ended the binding, and whether the shop can ask for a new one. */
export const describeBan = ({ hasBan, banStatus }: Pick<TaxBinding, 'hasBan' | 'banStatus'>) => ({
  notes: hasBan ? (NOTES[banStatus] ?? [OTHER_REGIME]) : [],
  // Who has opened a business can't be bound as self-employed.
  canAsk: !hasBan || banStatus !== BUSINESS_OPENED,
});
