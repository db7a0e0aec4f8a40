import { t } from '@/core/texts/i18n';
import { findChoice } from '@/store/products/findChoice';
import type {
  Choice,
  ConsistRow,
  Id,
  MeasureValue,
  ProductFieldGroup,
  ProductFields,
  ShownProduct,
} from '@/store/products/types';

type Product = ShownProduct & Record<string, unknown>;

interface Sources {
  product: Product;
  fields: ProductFields;
  group: ProductFieldGroup;
}

/** One text, or one a line. */
type Description = string | string[] | undefined;
type Describe = (sources: Sources) => Description;

const withoutStars = (text = '') => text.replaceAll('*', '');
const yesOrNo = (value: unknown) => t(value ? 'common.yes' : 'common.no');
const toText = (value: unknown) => (value == null ? '' : String(value));

const findUnit = (fields: ProductFields, key: string, id: unknown) => findChoice(fields[key]?.measure, id);
const findName = (choices: unknown[] | undefined, id: unknown) =>
  id ? findChoice(choices as Choice[] | undefined, id)?.name : undefined;

/** "3 days"; nothing without a number or a known unit. */
function describeMeasure({ product, fields }: Sources, key: string, unitsOf = key): string | undefined {
  const { val, measure } = (product[key] ?? {}) as Partial<MeasureValue>;
  const unit = findUnit(fields, unitsOf, measure)?.name;
  return val && unit ? `${val} ${unit}` : undefined;
}

/** "Height – 40 cm": the unit also says what is measured. */
function describeLength(sources: Sources, key: 'width' | 'height'): string | undefined {
  const text = describeMeasure(sources, key);
  const label = findUnit(sources.fields, key, sources.product[key]?.measure)?.placeholder;
  return text && [label, text].filter(Boolean).join(' – ');
}

const text =
  (key: string): Describe =>
  ({ product }) =>
    toText(product[key]);
const lines =
  (key: string): Describe =>
  ({ product }) =>
    ((product[key] ?? []) as unknown[]).map(String).filter(Boolean);
const measure =
  (key: string): Describe =>
  (sources) =>
    describeMeasure(sources, key);
const flag =
  (key: string): Describe =>
  ({ product }) =>
    yesOrNo(product[key]);
const choice =
  (key: string): Describe =>
  ({ product, fields }) =>
    findName(fields[key]?.values, product[key]);

/** "Protein, g: 12", for each of the fields that has a value. */
const labelled = ({ product, fields }: Sources, keys: string[]) =>
  keys
    .filter((key) => product[key])
    .map((key) => withoutStars(`${fields[key]?.placeholder ?? ''}: ${toText(product[key])}`));

const describeConsist: Describe = ({ product, fields }) =>
  (product.consist ?? []).flatMap(({ name, quantity, measure: id }: ConsistRow) => {
    const unit = findUnit(fields, 'consist', id)?.name;
    if (!unit) return [];
    return quantity ? `${name} – ${quantity} ${unit}` : name;
  });

const describeCountry = ({ product, fields }: Sources) =>
  findName(fields.manufacturer_country?.values, product.manufacturer_country?.id);

/** The lines of a text that goes on behind a comma. */
const asList = (parts: (string | undefined)[]) => parts.filter(Boolean).join(',\n');

const describeAvailability: Describe = (sources) => {
  const { product, fields } = sources;
  const { availability_count: count, production_time: time } = fields;
  if (product.availability_count) return `${count?.placeholder_count ?? ''}: ${product.availability_count}`;
  const duration = describeMeasure(sources, 'production_time');
  return duration && `${withoutStars(time?.placeholder)}: ${duration}`;
};

const describeDelivery: Describe = (sources) => {
  const { product, fields, group } = sources;
  const courier = describeMeasure(sources, 'shipment_time');
  return [
    `${fields.is_delivery_post?.placeholder ?? ''}: ${yesOrNo(product.is_delivery_post)}`,
    ...(courier ? [`${group.placeholder_courier ?? ''}: ${courier}`] : []),
  ];
};

const APPROXIMATE = 1;
const EXACT = 2;

const describeParcel: Describe = (sources) => {
  const { product, fields } = sources;
  const type = Number(product.post_size_type);
  if (type === APPROXIMATE) return findName(fields.approximate_weight?.items, product.approximate_weight);
  if (type !== EXACT) return undefined;
  const sizes = ['post_width', 'post_height', 'post_length', 'post_weight'].map((key) => {
    const isSet = Number(toText((product[key] as MeasureValue | undefined)?.val).replace(',', '.'));
    const unitsOf = key === 'post_weight' ? key : 'post_width';
    const size = isSet ? describeMeasure(sources, key, unitsOf) : undefined;
    return size && `${fields[key]?.placeholder ?? ''} - ${size}`;
  });
  return sizes.every((size) => size !== undefined) ? sizes : undefined;
};

/** How each block of the form reads once it is filled, by the name that the server gives it. */
const DESCRIPTIONS: Record<string, Describe | undefined> = {
  Description: text('description'),
  Composition: text('composition'),
  ProductCare: text('recommendation'),
  PlantingInstruction: text('recommendation'),
  Author: text('author'),
  YearArt: text('year_art'),
  Year: text('year'),
  Singer: text('singer'),
  RecordStudio: text('record_studio'),
  Brand: text('brand'),
  RegionOfOrigin: text('region_of_origin'),
  TextDimensions: text('text_dimensions'),
  OrderInList: text('order_in_list'),

  ProductionTime: measure('production_time'),
  ShipmentTime: measure('shipment_time'),
  WateringFrequency: measure('watering_frequency'),
  Volume: measure('volume'),
  Weight: measure('volume'),
  FieldMeasureAndTitle: measure('volume'),
  Height: (sources) => describeLength(sources, 'height'),
  Dimensions(sources) {
    const sizes = [describeLength(sources, 'width'), describeLength(sources, 'height')];
    return sizes.every(Boolean) ? sizes.join(', ') : undefined;
  },
  PostDimensions: describeParcel,

  Consist: describeConsist,
  ConsistSet: describeConsist,
  Material: lines('material'),
  ClothingSize: lines('clothing_size'),
  Filling: ({ product }) => (product.filling ?? []).filter(Boolean).map((name) => `• ${name}`),

  AdditionalProduct: ({ product }) =>
    product.can_additional ? t('products.additional_desc') : t('common.no'),
  PlantTransplanted: flag('is_plant_transplanted'),
  AdditionalText: flag('additional_text'),
  AdultsOnly: flag('is_adults_only'),

  Original: (sources) => (sources.product.isAdditional ? undefined : choice('original')(sources)),
  BaloonType: choice('baloon_type'),
  Nds: choice('nds'),
  Gender: choice('gender'),
  FilterTag: ({ product, fields }) =>
    (product.filter_tag ?? []).flatMap((id) => findName(fields.filter_tag?.values, id) ?? []),
  MinOrderCount: ({ product: { min_order_count: count }, fields }) =>
    count ? `${count} ${fields.min_order_count?.measure_string ?? ''}` : undefined,
  ThematicCategory: ({ product, fields }) =>
    findName(fields.thematic_category?.values, product.thematic_category?.id),
  ThematicSelections: ({ product, fields }) =>
    (product.thematic_selections ?? [])
      .map((entry: Id | { id: Id }) =>
        findName(fields.thematic_selections?.values, typeof entry === 'object' ? entry.id : entry),
      )
      .filter(Boolean)
      .join(', '),

  Availability: describeAvailability,
  DeliveryMethod: describeDelivery,
  Manufacturer: (sources) => asList([describeCountry(sources), sources.product.manufacturer_name]),
  ManufacturerExtended: (sources) =>
    asList([
      describeCountry(sources),
      ...labelled(sources, [
        'manufacturer_name',
        'manufacturer_address',
        'importer_name',
        'importer_address',
      ]),
    ]),
  NutritionalValue: (sources) => labelled(sources, ['kilocalories', 'proteins', 'fats', 'carbohydrates']),
};

/** What the product's record says in a block of its form, line by line; nothing when the block is empty or unknown. */
export function describeGroup(sources: Sources): string[] {
  const description = DESCRIPTIONS[sources.group.name]?.(sources);
  return (Array.isArray(description) ? description : [description ?? '']).filter(Boolean);
}
