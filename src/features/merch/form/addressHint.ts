import { t } from '@/core/texts/i18n';
import type { MerchAddressHint } from '@/store/merch/types';

const NEEDED = ['delivery', 'result', 'postal_code', 'region', 'street', 'house'] as const;

type CompleteHint = MerchAddressHint & { delivery: number; result: string };

/** Whether the marketplace knows enough of an address to deliver there. */
export const isComplete = (hint: MerchAddressHint): hint is CompleteHint =>
  NEEDED.every((part) => hint[part]);

const inOrder = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' ');

/** A letter such as "г" leads the name, a word such as "область" follows it. */
function writeRegion({ region, region_type: type = '' }: MerchAddressHint): string {
  if (!region) return '';
  if (type.length === 1) return inOrder(type, region);
  return type.length > 2 ? inOrder(region, type) : region;
}

const withKind = (kind?: string, name?: string) => inOrder(kind, name || '—');

/** The parts of an address, named, in the order in which one reads them. */
export const describeHint = (hint: MerchAddressHint) => [
  { label: t('profile.order_merch.address.index_text'), value: hint.postal_code },
  { label: t('profile.order_merch.address.region_text'), value: writeRegion(hint) },
  { label: t('profile.order_merch.address.city_text'), value: hint.city },
  { label: t('profile.order_merch.address.street_text'), value: withKind(hint.street_type, hint.street) },
  { label: t('profile.order_merch.address.building_text'), value: withKind(hint.house_type, hint.house) },
  { label: t('profile.order_merch.address.flat_text'), value: withKind(hint.flat_type, hint.flat) },
];
