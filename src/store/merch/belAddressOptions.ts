import { t } from '@/core/texts/i18n';
import type { TextNameIn } from '@/core/texts/TextKey';
import { FIRST_BEL_CHOICES } from '@/store/merch/merchConstants';
import type { BelAddress } from '@/store/merch/types';

export interface AddressOption {
  label: string;
  /** As the server knows it. */
  value: string;
}

export interface ShortAddressOption extends AddressOption {
  labelShort: string;
}

const ADDRESS = 'profile.order_merch.address_rb';

/** The options of one list. Each has a short text beside its own. */
type OptionOf<List extends string> = Extract<TextNameIn<`${typeof ADDRESS}.${List}`>, `${string}_option`>;

/** A language without a name for an option shows the server's. */
const area = (key: OptionOf<'region_select'>, value: string): AddressOption => ({
  label: t(`${ADDRESS}.region_select.${key}`) || value,
  value,
});

const settlementType = (key: OptionOf<'city_type_select'>, value: string): ShortAddressOption => ({
  label: t(`${ADDRESS}.city_type_select.${key}`) || value,
  labelShort: t(`${ADDRESS}.city_type_select.${key}_short`) || value,
  value,
});

const streetType = (key: OptionOf<'street_type_select'>, value: string): ShortAddressOption => ({
  label: t(`${ADDRESS}.street_type_select.${key}`) || value,
  labelShort: t(`${ADDRESS}.street_type_select.${key}_short`) || value,
  value,
});

/** The capital comes first: it has no districts. */
export const belAreaItems: AddressOption[] = [
  area('minsk_option', FIRST_BEL_CHOICES.region),
  area('brest_option', 'Брестская'),
  area('vitebsk_option', 'Витебская'),
  area('gomel_option', 'Гомельская'),
  area('grodn_option', 'Гродненская'),
  area('minskaya_option', 'Минская'),
  area('mogilev_option', 'Могилевская'),
];

export const belSettlementTypeItems: ShortAddressOption[] = [
  settlementType('city_option', FIRST_BEL_CHOICES.settlement_type),
  settlementType('city_type_option', 'пгт'),
  settlementType('agrocity_option', 'аг.'),
  settlementType('village_option', 'д.'),
  settlementType('small_village_option', 'с.'),
  settlementType('farm_option', 'х.'),
];

export const belStreetTypeItems: ShortAddressOption[] = [
  streetType('street_option', FIRST_BEL_CHOICES.street_type),
  streetType('avenue_option', 'просп.'),
  streetType('alley_option', 'пер.'),
  streetType('boulevard_option', 'бул.'),
  streetType('square_option', 'пл.'),
  streetType('embankment_option', 'наб.'),
  streetType('tract_option', 'тракт'),
  streetType('end_option', 'туп.'),
  streetType('drive_option', 'проезд'),
  streetType('highway_option', 'ш.'),
  streetType('road_option', 'дор.'),
];

/** An earlier order may have a kind that is no longer offered. */
const shorten = (options: ShortAddressOption[], kind = '') =>
  options.find(({ value }) => value === kind)?.labelShort ?? kind;

/** A Belarusian address in one line. */
export function formatBelAddressToString(address: Partial<BelAddress>): string {
  const text = (field: keyof BelAddress) => address[field] ?? '';
  const [capital] = belAreaItems;
  return [
    text('postal_code'),
    // A label may say "region" itself; the server's name is the adjective that the word follows.
    address.region === capital.value ? capital.label : `${text('region')} обл.`,
    // The capital has no districts.
    ...(address.area_with_type ? [`район ${address.area_with_type}`] : []),
    `${shorten(belSettlementTypeItems, address.settlement_type)} ${text('settlement')}`,
    `${shorten(belStreetTypeItems, address.street_type)} ${text('street')}`,
    `д. ${text('house')}`,
    ...(address.block ? [`корп. ${address.block}`] : []),
    ...(address.flat ? [`кв. ${address.flat}`] : []),
  ].join(', ');
}
