import { spellDecimal } from '@/core/texts/readNumber';
import { findChoice } from '@/store/products/findChoice';
import { productFormFields, type FieldRule } from '@/store/products/productFormFields';
import type {
  ConsistRow,
  Country,
  Id,
  MeasureValue,
  ProductFieldInfo,
  ProductFields,
} from '@/store/products/types';

type Reader = (value: never, info: ProductFieldInfo) => unknown;

/** Fields hold what is typed in them as text, also where the server sends a number. */
const toText = (value: unknown) => (typeof value === 'number' ? String(value) : value);

const toNumber = (value: unknown) => spellDecimal(String(value ?? ''));

/**
 * A number says nothing in a unit that the form doesn't have: products of another type are counted in others. The first
 * unit is the one that the form then shows.
 */
const inKnownUnit = <Value extends object>(
  value: Value,
  number: 'val' | 'quantity',
  { measure: units = [] }: ProductFieldInfo,
): Value =>
  units.length === 0 || findChoice(units, (value as { measure?: Id }).measure)
    ? value
    : { ...value, [number]: '', measure: units[0].id };

/** How what the server has kept becomes what the form holds. */
const READERS: Record<string, Reader> = {
  consist: (rows: ConsistRow[], info) =>
    rows.map((row) => inKnownUnit({ ...row, quantity: toNumber(row.quantity) }, 'quantity', info)),
  kilocalories: toNumber,
  proteins: toNumber,
  fats: toNumber,
  carbohydrates: toNumber,
  // A new name begins with what all names of its kind begin with.
  name: (name: string, { prefix }) => name || prefix || '',
  is_post_delivery: (isOn: Id | boolean) => (Number(isOn) ? 1 : 0),
  // A stored country has only its id.
  manufacturer_country: (country: Country, { values }) =>
    (values as Country[] | undefined)?.find(
      ({ id }) => country.id !== null && String(id) === String(country.id),
    ) ?? country,
  thematic_selections: (chosen: (number | { id: number })[]) =>
    chosen.map((entry) => (typeof entry === 'object' ? entry.id : entry)),
};

function read(key: string, value: unknown, info: ProductFieldInfo) {
  if (key in READERS) return READERS[key](value as never, info);
  const isMeasure = typeof value === 'object' && value !== null && ('val' in value || info.measure);
  if (isMeasure) {
    const { val = '' } = value as Partial<MeasureValue>;
    return inKnownUnit({ ...value, val: toNumber(val) }, 'val', info);
  }
  // What is chosen from a list keeps its id.
  return info.values || info.items ? value : toText(value);
}

/** The rules of the fields that the server describes, each beginning with what is known of the product. */
export const toRules = (infos: ProductFields, known: Record<string, unknown>): FieldRule[] =>
  Object.entries(infos).flatMap(([key, info]) => {
    const rule = productFormFields[key]?.(info);
    if (!rule) {
      console.warn(`The product form doesn't know the field ${key}`);
      return [];
    }
    const held = known[key];
    // A list has a first row to write in.
    const isNothing = held == null || (Array.isArray(held) && held.length === 0);
    return { ...rule, defaultValue: read(key, isNothing ? rule.defaultValue : held, info) };
  });
