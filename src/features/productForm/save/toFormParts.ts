import { readSum } from '@/core/texts/readSum';
import type { MultipartPart } from '@/platform/http/multipart';
import type {
  ConsistRow,
  Country,
  MeasureValue,
  ProductFields,
  ProductPhoto,
  ThematicCategoryChoice,
} from '@/store/products/types';

type Values = Record<string, unknown>;

const part = (name: string, value: unknown): MultipartPart[] => [{ name, value: String(value) }];
const json = (name: string, value: unknown) => part(name, JSON.stringify(value));
const listed = (name: string, list: unknown[]) => (list.length > 0 ? json(name, list) : []);
const valOf = (value: unknown) => (value as MeasureValue | undefined)?.val;

/** The photos in their order. A new one is followed by its file, whose name is the file's running number. */
function toPhotoParts(name: string, photos: ProductPhoto[]): MultipartPart[] {
  let files = 0;
  return photos
    .filter(({ hasSizeError }) => !hasSizeError)
    .flatMap(({ id, mime, path, filename, madeBy }, index) => {
      const file = mime ? files++ : undefined;
      const described = json(`${name}[${index}]`, { id, file, image_made_by: madeBy });
      if (file === undefined) return described;
      const sent = { uri: path, type: mime!, name: filename || String(file + 1) };
      return [...described, { name: String(file), file: sent }];
    });
}

/** Fields that are sent in a way of their own. */
const SPECIAL: Record<string, (name: string, value: never) => MultipartPart[]> = {
  images: toPhotoParts,
  cost: (name, typed: string) => part(name, readSum(String(typed)) ?? typed),
  // It follows once the product is saved.
  video: () => [],
  consist: (name, rows: ConsistRow[]) =>
    listed(
      name,
      rows
        .filter((row) => row.name && row.quantity && row.measure)
        .map(({ name: what, quantity, measure }) => ({ name: what, quantity, measure })),
    ),
  thematic_category: (name, value: ThematicCategoryChoice) =>
    value.id && value.state ? json(name, value) : [],
  manufacturer_country: (name, { id }: Country) => part(name, id),
};

function toParts(name: string, value: unknown): MultipartPart[] {
  if (name in SPECIAL) return SPECIAL[name](name, value as never);
  if (Array.isArray(value))
    return listed(
      name,
      value.filter((entry) => (typeof entry === 'number' ? entry > 0 : entry)),
    );
  if (typeof value === 'object') return valOf(value) === '' ? [] : json(name, value);
  return part(name, value);
}

/** These say "no" by themselves; of the other fields an empty one is left out. */
const SENT_WHEN_OFF = ['can_additional', 'is_post_delivery', 'is_shop_produced_product'];

/** A width alone says nothing, nor does a height. */
const PARTNERS: Record<string, string> = { width: 'height', height: 'width' };

/** The fields of the form as the server takes them, in the order in which it describes them. */
export function toFormParts(infos: ProductFields, values: Values, hasDimensions: boolean): MultipartPart[] {
  return Object.entries(infos).flatMap(([key, { field = key }]) => {
    const value = values[key];
    if (!value && !(SENT_WHEN_OFF.includes(field) && value !== undefined)) return [];
    if (hasDimensions && field in PARTNERS && !valOf(values[PARTNERS[field]])) return [];
    return toParts(field, value);
  });
}
