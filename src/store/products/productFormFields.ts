import { flag } from '@/core/answers/readers';
import { isAmount } from '@/core/texts/isAmount';
import { readNumber } from '@/core/texts/readNumber';
import { isPlainSum } from '@/core/texts/readSum';
import type { ConsistRow, Country, Id, MeasureValue, ProductFieldInfo } from '@/store/products/types';

export interface RowError {
  /** The row's position from 0. */
  index: number;
  field: 'name' | 'quantity';
}

/** Settings that the form knows better than the server's description of the field. */
export type FieldOverrides = Pick<ProductFieldInfo, 'required'>;

/** True: valid; false: not; of a list of rows, the faulty ones. */
export type FieldCheck = (
  value: unknown,
  form?: Record<string, unknown>,
  overrides?: FieldOverrides,
) => boolean | RowError[];

export interface FieldRule {
  key: string;
  defaultValue: unknown;
  /** A field without one is never wrong. */
  validate?: FieldCheck;
}

type Rule = Omit<FieldRule, 'key'>;
type RuleBuilder = (info: ProductFieldInfo) => Rule;

/** What was typed. Some values come from the server, which sends a number as well as its text. */
const textOf = (value: unknown) => (value == null ? '' : String(value).trim());
const valOf = (value: unknown) => (value as MeasureValue | null | undefined)?.val;
const numberOf = (value: unknown) => readNumber(textOf(value));

const isPositive = (value: unknown, required: unknown) =>
  (!required && textOf(value) === '') || numberOf(value) > 0;

/** Text, or nothing yet. */
const isTyped = (value: unknown) => value == null || typeof value === 'string';

const isWhole = (value: unknown) => Number.isInteger(numberOf(value));

const copyOfDefault = (info: ProductFieldInfo) => ({ ...(info.default as MeasureValue | undefined) });

const isOnAtFirst = (info: ProductFieldInfo) => flag(info.default) ?? false;

const idOf = (choice: unknown) => (choice as { id?: Id } | undefined)?.id;

const free =
  (defaultValue: unknown): RuleBuilder =>
  () => ({ defaultValue });

const alwaysValid =
  (defaultValue: unknown): RuleBuilder =>
  () => ({ defaultValue, validate: () => true });

const requiredText: RuleBuilder = (info) => ({
  defaultValue: '',
  validate: (value, _form, overrides) => !(overrides?.required ?? info.required) || textOf(value) !== '',
});

const positive: RuleBuilder = ({ required }) => ({
  defaultValue: '',
  validate: (value) => isPositive(value, required),
});

const positiveText: RuleBuilder = ({ required }) => ({
  defaultValue: '',
  validate: (value) => isTyped(value) && isPositive(value, required),
});

const positiveMeasure: RuleBuilder = (info) => ({
  defaultValue: copyOfDefault(info),
  validate: (value) => isPositive(valOf(value), info.required),
});

/** A parcel has to have its sizes only when it goes by post. */
const postSize: RuleBuilder = (info) => ({
  defaultValue: copyOfDefault(info),
  validate: (value, form) => {
    const val = valOf(value);
    return isPositive(val, form?.is_post_delivery) && isWhole(val);
  },
});

const firstItem: RuleBuilder = ({ items }) => ({ defaultValue: idOf(items?.[0]) });

/** One of the offered choices, whose ids may be numbers while the form holds a text. */
const choice =
  (getDefault: (info: ProductFieldInfo) => unknown): RuleBuilder =>
  (info) => ({
    defaultValue: getDefault(info),
    validate: (value) =>
      !info.required || Boolean(info.values?.some((entry) => String(idOf(entry)) === textOf(value))),
  });

function checkRows(rows: ConsistRow[], required: unknown): true | RowError[] {
  const errors = rows.flatMap(({ name, quantity }, index): RowError[] => {
    const hasName = textOf(name) !== '';
    if (hasName && numberOf(quantity) > 0) return [];
    if (!required && name === '' && textOf(quantity) === '') return [];
    return [{ index, field: hasName ? 'quantity' : 'name' }];
  });
  return errors.length > 0 ? errors : true;
}

const RULES: Record<string, RuleBuilder> = {
  images: () => ({ defaultValue: [] }),
  video: free(''),
  name: () => ({ defaultValue: '', validate: (value) => textOf(value).length >= 2 }),
  cost: () => ({ defaultValue: '', validate: (value) => isAmount(textOf(value)) }),
  discount: () => ({
    defaultValue: '',
    validate: (value) => {
      const text = textOf(value);
      return text === '' || (Number(text) > 0 && Number(text) < 100);
    },
  }),
  production_time: positiveMeasure,
  shipment_time: positiveMeasure,
  description: requiredText,
  composition: requiredText,
  consist: ({ measure, required }) => ({
    defaultValue: [{ name: '', quantity: '', measure: idOf(measure?.[0]) }],
    validate: (value) => checkRows(value as ConsistRow[], required),
  }),
  filling: () => ({ defaultValue: [''] }),
  filter_tag: () => ({ defaultValue: [] }),
  color: free(''),
  width: positiveMeasure,
  height: positiveMeasure,
  can_additional: free(false),
  material: () => ({ defaultValue: [''] }),
  clothing_size: () => ({ defaultValue: [''] }),
  colorCode: () => ({ defaultValue: [''] }),
  volume: ({ measure, required }) => ({
    defaultValue: { val: '', measure: idOf(measure?.[0]) },
    validate: (value) => isPositive(valOf(value), required),
  }),
  brand: requiredText,
  country: requiredText,
  certificateTerm: free(''),
  certificateRecipient: requiredText,
  author: requiredText,
  year_art: positive,
  year: positive,
  original: free(0),
  recommendation: requiredText,
  availability_count: (info) => ({
    defaultValue: textOf(info.default),
    validate: (value) => isPlainSum(textOf(value)) && isPositive(value, info.required),
  }),
  availability_day: positive,
  singer: requiredText,
  record_studio: requiredText,
  watering_frequency: positiveMeasure,
  is_delivery_post: alwaysValid(false),
  is_plant_transplanted: free(false),
  region_of_origin: requiredText,
  baloon_type: ({ required, values }) => ({
    defaultValue: 0,
    validate: (value) => !required || Boolean(values?.some((entry) => idOf(entry) === value)),
  }),
  min_order_count: ({ required, min_value, max_value }) => ({
    defaultValue: min_value,
    validate: (value) =>
      !required || (numberOf(value) >= numberOf(min_value) && numberOf(value) <= numberOf(max_value)),
  }),
  order_in_list: requiredText,
  additional_text: (info) => ({ defaultValue: isOnAtFirst(info) }),
  is_adults_only: (info) => ({ defaultValue: info.is_adults_only_always_true || isOnAtFirst(info) }),
  thematic_category: () => ({ defaultValue: { id: 0, state: 0 } }),
  thematic_selections: () => ({ defaultValue: [] }),
  nds: choice((info) => info.default || ''),
  gender: choice(() => ''),
  text_dimensions: requiredText,
  is_post_delivery: alwaysValid(0),
  post_width: postSize,
  post_height: postSize,
  post_length: postSize,
  post_weight: (info) => ({
    defaultValue: copyOfDefault(info),
    validate: (value, form) => isPositive(valOf(value), form?.is_post_delivery),
  }),
  post_size_type: firstItem,
  approximate_weight: firstItem,
  manufacturer_name: requiredText,
  manufacturer_country: ({ required }) => ({
    defaultValue: { name: '', id: null },
    validate: (value) => {
      const { id = null, name = '' } = (value ?? {}) as Partial<Country>;
      return !required || (id !== null && Number(id) >= 0 && textOf(name) !== '');
    },
  }),
  manufacturer_address: requiredText,
  is_shop_produced_product: alwaysValid(0),
  importer_name: requiredText,
  importer_address: requiredText,
  kilocalories: positiveText,
  proteins: positiveText,
  fats: positiveText,
  carbohydrates: positiveText,
};

/** The rule of each field that a product form may hold, made from the server's description of that field. */
export const productFormFields: Record<string, ((info: ProductFieldInfo) => FieldRule) | undefined> =
  Object.fromEntries(
    Object.entries(RULES).map(([key, build]) => [key, (info: ProductFieldInfo) => ({ key, ...build(info) })]),
  );
