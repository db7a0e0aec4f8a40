import type { ProductAnswer, ProductRecord, StoredVideo } from '@/store/products/types';

/** 0 is a type of its own, that of add-on items: only an absent one counts as 1. */
const toNumberOr1 = (value: unknown) => (value == null || value === '' ? 1 : parseInt(String(value), 10));
const toText = (value: unknown) => (value ? String(value) : '');
/** The server writes a flag as a truth value, a number or the number's text. */
const toBit = (value: unknown): 0 | 1 => (Number(value) ? 1 : 0);
/** An absent value of a text field. Anything else stays as received. */
const orEmpty = (value: unknown) => (value || '') as string;

/**
 * The app's one record of a product. A field that an answer may leave out stays undefined, so that the record can be
 * laid over a held one without emptying it.
 */
export function newExtractProduct(answer: ProductAnswer, isFull = false): ProductRecord {
  return {
    id: parseInt(String(answer.id), 10),
    name: answer.name,
    catalog_availability: answer.catalog_availability ?? {},
    status: answer.catalog_availability?.available ?? answer.hide,
    starred: Boolean(answer.starred),
    cost: (answer.cost || '0') as string,
    discount: (answer.discount === '0' ? '' : answer.discount || '') as string,
    final_cost: (answer.final_cost || '0') as string,
    images: answer.images,
    video: Array.isArray(answer.video) ? undefined : (answer.video as StoredVideo | undefined),
    currency: answer.currency,
    group: toNumberOr1(answer.range_group_id),
    type: toNumberOr1(answer.type),
    moderation_status: answer.moderation_status,
    approved: answer.moderation_status,
    not_approved_reason: {
      reason: answer.not_approved_reason?.reason || '',
      description: answer.not_approved_reason?.description || '',
    },
    video_refused: orEmpty(answer.video_refused),
    product_type: answer.product_type,
    isAdditional: answer.product_type === 3,
    rating: answer.rating,
    rented: answer.rented,
    isFull: Boolean(isFull),
    production_time: answer.production_time,
    shipment_time: answer.shipment_time,
    description: orEmpty(answer.description),
    consist:
      Array.isArray(answer.consist) && answer.consist.length > 0
        ? (answer.consist as ProductRecord['consist'])
        : undefined,
    filling: answer.filling,
    filter_tag: (answer.filter_tag || []) as ProductRecord['filter_tag'],
    color: orEmpty(answer.color),
    material: answer.material,
    clothing_size: answer.clothing_size,
    volume: answer.volume,
    brand: orEmpty(answer.brand),
    country: orEmpty(answer.country),
    certificateTerm: orEmpty(answer.certificateTerm),
    certificateRecipient: orEmpty(answer.certificateRecipient),
    pictureAuthor: orEmpty(answer.pictureAuthor),
    pictureDate: orEmpty(answer.pictureDate),
    original: (answer.original || 0) as number,
    recommendation: orEmpty(answer.recommendation),
    availability_count: toText(answer.availability_count),
    availability_day: toText(answer.availability_day),
    author: orEmpty(answer.author),
    year_art: toText(answer.year_art),
    year: toText(answer.year),
    singer: orEmpty(answer.singer),
    record_studio: orEmpty(answer.record_studio),
    width: answer.width,
    height: answer.height,
    composition: orEmpty(answer.composition),
    watering_frequency: answer.watering_frequency,
    is_delivery_post: answer.is_delivery_post,
    region_of_origin: orEmpty(answer.region_of_origin),
    baloon_type: answer.baloon_type,
    statistics: answer.statistics,
    sorting: answer.calc_rating,
    min_order_count: answer.min_order_count,
    order_in_list: answer.order_in_list,
    additional_text: Boolean(answer.additional_text),
    is_adults_only: Boolean(answer.is_adults_only),
    need_confirmation: Boolean(answer.need_confirmation),
    confirmation_ts: (answer.confirmation_ts || null) as number | null,
    thematic_category: answer.thematic_category
      ? { ...answer.thematic_category, state: toBit(answer.thematic_category.state) }
      : { id: 0, state: 0 },
    thematic_selections: (answer.thematic_selections || []) as ProductRecord['thematic_selections'],
    nds: answer.nds,
    gender: answer.gender,
    text_dimensions: answer.text_dimensions,
    is_post_delivery: toBit(answer.is_post_delivery),
    post_width: answer.post_width,
    post_height: answer.post_height,
    post_length: answer.post_length,
    post_weight: answer.post_weight,
    post_size_type: answer.post_size_type,
    approximate_weight: answer.approximate_weight,
    manufacturer_name: toText(answer.manufacturer_name),
    manufacturer_country: { name: '', id: answer.manufacturer_country || null },
    manufacturer_address: toText(answer.manufacturer_address),
    is_shop_produced_product: Number(answer.is_shop_produced_product ?? 0),
    importer_name: toText(answer.importer_name),
    importer_address: toText(answer.importer_address),
    kilocalories: answer.kilocalories,
    proteins: answer.proteins,
    fats: answer.fats,
    carbohydrates: answer.carbohydrates,
    is_vorly_synchronized: Boolean(answer.is_vorly_synchronized),
    ...('can_additional' in answer && { can_additional: answer.can_additional }),
    ...('is_plant_transplanted' in answer && { is_plant_transplanted: answer.is_plant_transplanted }),
  };
}

/** A newer record over a held one: what the newer one leaves undefined stays as it was. */
export const overlayProduct = (
  held: ProductRecord | undefined,
  newer: Partial<ProductRecord>,
): ProductRecord => ({
  ...(held as ProductRecord),
  ...(Object.fromEntries(
    Object.entries(newer).filter(([, value]) => value !== undefined),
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

/** The record's fields of which an answer says something: some bring a few, others the whole product. */
export function extractSentFields(answer: ProductAnswer): Partial<ProductRecord> {
  const isSent = (name: string) => answer[name] !== undefined;
  const fields = Object.entries(newExtractProduct(answer)).filter(([field]) =>
    (SOURCES[field] ?? [field]).some(isSent),
  );
  return {
    ...(Object.fromEntries(fields) as Partial<ProductRecord>),
    // A stock of 0 must not read as "any number".
    ...(isSent('availability_count') && { availability_count: answer.availability_count as string }),
  };
}
