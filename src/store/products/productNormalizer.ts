import type { Told } from '@/core/answers/lay';
import { asPart } from '@/core/answers/readers';
import { PRODUCT_TYPE } from '@/store/products/productConstants';
import type { ChangedProduct, Id, ProductAnswer, ProductRecord } from '@/store/products/types';

/** 0 counts as nothing, but for the text "0". */
const toText = (value: Id | undefined) => (value ? String(value) : '');
const toBit = (value: boolean | undefined): 0 | 1 => (value ? 1 : 0);

/** The app's one record of a product. A field that an answer may leave out stays undefined. */
export function newExtractProduct(answer: ProductAnswer, isFull = false): ProductRecord {
  const { hide, range_group_id, calc_rating, thematic_category: category, ...plain } = answer;
  const { not_approved_reason: refusal, consist } = answer;
  return {
    ...plain,
    catalog_availability: answer.catalog_availability ?? {},
    status: answer.catalog_availability?.available ?? hide,
    starred: answer.starred ?? false,
    cost: answer.cost || '0',
    discount: answer.discount === '0' ? '' : (answer.discount ?? ''),
    final_cost: answer.final_cost || '0',
    // 0 is a type of its own, that of add-on items: only an absent one counts as 1.
    group: range_group_id ?? 1,
    type: answer.type ?? 1,
    approved: answer.moderation_status,
    not_approved_reason: { reason: refusal?.reason ?? '', description: refusal?.description ?? '' },
    video_refused: answer.video_refused ?? '',
    isAdditional: answer.product_type === PRODUCT_TYPE.ADDITIONAL,
    isFull,
    description: answer.description ?? '',
    consist: consist?.length ? consist : undefined,
    filter_tag: answer.filter_tag ?? [],
    color: answer.color || '',
    brand: answer.brand ?? '',
    country: answer.country ?? '',
    certificateTerm: answer.certificateTerm ?? '',
    certificateRecipient: answer.certificateRecipient ?? '',
    pictureAuthor: answer.pictureAuthor ?? '',
    pictureDate: answer.pictureDate ?? '',
    original: answer.original ?? 0,
    recommendation: answer.recommendation ?? '',
    availability_count: toText(answer.availability_count),
    availability_day: toText(answer.availability_day),
    author: answer.author ?? '',
    year_art: toText(answer.year_art),
    year: toText(answer.year),
    singer: answer.singer ?? '',
    record_studio: answer.record_studio ?? '',
    composition: answer.composition ?? '',
    region_of_origin: answer.region_of_origin ?? '',
    sorting: calc_rating,
    additional_text: answer.additional_text ?? false,
    is_adults_only: answer.is_adults_only ?? false,
    need_confirmation: answer.need_confirmation ?? false,
    confirmation_ts: answer.confirmation_ts || null,
    thematic_category: { id: category?.id ?? 0, state: toBit(category?.state) },
    thematic_selections: answer.thematic_selections ?? [],
    is_post_delivery: toBit(answer.is_post_delivery),
    manufacturer_name: answer.manufacturer_name ?? '',
    manufacturer_country: { name: '', id: answer.manufacturer_country || null },
    manufacturer_address: answer.manufacturer_address ?? '',
    is_shop_produced_product: answer.is_shop_produced_product ?? 0,
    importer_name: answer.importer_name ?? '',
    importer_address: answer.importer_address ?? '',
    is_vorly_synchronized: answer.is_vorly_synchronized ?? false,
  };
}

/** What a form can't empty. An answer without it says nothing of it. */
const LASTING = [
  'name',
  'images',
  'currency',
  'product_type',
  'statistics',
  'sorting',
  'rating',
  'rented',
] as const;

/** A whole record in place of a held one: what it leaves undefined has been emptied. */
export const replaceProduct = (held: ProductRecord | undefined, whole: ProductRecord): ProductRecord => ({
  ...(held && (Object.fromEntries(LASTING.map((field) => [field, held[field]])) as unknown as ProductRecord)),
  ...(Object.fromEntries(
    Object.entries(whole).filter(([, value]) => value !== undefined),
  ) as unknown as ProductRecord),
});

/** The fields of a record that are called otherwise than the server's. */
const SOURCES: Partial<Record<string, string[]>> = {
  status: ['catalog_availability', 'hide'],
  group: ['range_group_id'],
  approved: ['moderation_status'],
  isAdditional: ['product_type'],
  sorting: ['calc_rating'],
  isFull: [],
};

/** An answer to a change leaves them empty without meaning it. */
const UNSURE = ['video', 'consist'];

export const withoutNothing = (answer: ChangedProduct): ProductAnswer =>
  Object.fromEntries(
    Object.entries(answer).map(([name, value]) => [name, value ?? undefined]),
  ) as unknown as ProductAnswer;

/** The record's fields of which an answer to a change says something: some bring a few, others the whole product. */
export function extractSentFields(answer: ChangedProduct): Told<ProductRecord> {
  const fields = Object.entries(newExtractProduct(withoutNothing(answer)));
  const isSent = (name: string) => name in answer;
  const sent = fields
    .filter(([field]) => (SOURCES[field] ?? [field]).some(isSent))
    .filter(([field, value]) => value !== undefined || !UNSURE.includes(field))
    .map(([field, value]) => [field, value ?? null]);
  const { availability_count: count } = answer;
  return asPart({
    ...(Object.fromEntries(sent) as Told<ProductRecord>),
    // A stock of 0 must not read as "any number".
    ...(count != null && { availability_count: String(count) }),
  });
}
