import { createWatched } from '@/platform/createWatched';
import type { FieldOverrides, FieldRule, RowError } from '@/store/products/productFormFields';
import type { Country, MeasureValue, ProductFields } from '@/store/products/types';

import type { FormField } from '../fields/FormField';
import { findMakers } from '../fields/makers/findMakers';

type Fault = boolean | RowError[];
type Values = Record<string, unknown>;

interface State {
  /** In the order of the rules. */
  fields: Readonly<Record<string, FormField>>;
  /** Something was written since the form opened. */
  isDirty: boolean;
  /** What the last check of the whole form found wrong: the user has been told of it. */
  told: readonly string[];
}

interface Options {
  rules: FieldRule[];
  /** The server's descriptions of the fields. */
  infos: ProductFields;
  /** The form opens with something unsaved. */
  isDirty: boolean;
  /** What it opens with in place of what the rules begin with. */
  unsaved?: Values;
  /** Told what the user writes. */
  onWrite?: (key: string, value: unknown) => void;
}

const POST_SIZES = ['post_width', 'post_height', 'post_length', 'post_weight'];
const MANUFACTURER = ['manufacturer_name', 'manufacturer_address'];
const IMPORTER = ['importer_name', 'importer_address'];

const toFault = (result: unknown): Fault =>
  Array.isArray(result) ? (result as RowError[]) : result === false;
const valOf = (value: unknown) => (value as MeasureValue | undefined)?.val;

const valuesOf = (fields: State['fields']): Values =>
  Object.fromEntries(Object.entries(fields).map(([key, { value }]) => [key, value]));

/** Which of the manufacturer's texts the law asks for depends on the shop's country and on the chosen one. */
function findOverrides(key: string, values: Values, infos: ProductFields): FieldOverrides | undefined {
  if (!infos.is_shop_produced_product || ![...MANUFACTURER, ...IMPORTER].includes(key)) return undefined;
  const ownCountry = infos.manufacturer_country?.shop_country_id;
  if (!ownCountry) return { required: false };
  const { needsMaker, needsImporter } = findMakers(
    values.manufacturer_country as Country | undefined,
    ownCountry,
    values.is_shop_produced_product,
  );
  return { required: MANUFACTURER.includes(key) ? needsMaker : needsImporter };
}

/** Faults that another field makes up for. */
function findExcused(fields: State['fields']): string[] {
  const { availability_count: count, production_time: time, shipment_time: shipment } = fields;
  const excused = [];
  // Something is either in stock or made to order.
  if (count && time && Boolean(count.hasError) !== Boolean(time.hasError))
    excused.push('availability_count', 'production_time');
  // The courier's time isn't needed by what goes by post.
  if (fields.is_delivery_post?.value && shipment && !valOf(shipment.value)) excused.push('shipment_time');
  return excused;
}

/**
 * Holds what the product form's fields contain and what is wrong with them. A field is checked by itself when it is
 * written, and together with all others before the form is sent.
 */
export function createFormState({ rules, infos, isDirty, unsaved = {}, onWrite }: Options) {
  const ruleOf = (key: string) => rules.find((rule) => rule.key === key);

  /** Sets faults; a field of which nothing changes stays the same object. */
  const mark = (fields: State['fields'], faults: Record<string, Fault>): State['fields'] => ({
    ...fields,
    ...Object.fromEntries(
      Object.entries(faults)
        .filter(([key, hasError]) => fields[key] && (hasError || fields[key].hasError))
        .map(([key, hasError]) => [key, { ...fields[key], hasError }]),
    ),
  });
  const clear = (fields: State['fields'], keys: string[]) =>
    mark(fields, Object.fromEntries(keys.map((key) => [key, false])));

  /** What else a new value settles. */
  function findSettled(key: string, value: unknown): string[] {
    if (key === 'manufacturer_country' && (value as Country).id !== null)
      return [...MANUFACTURER, ...IMPORTER];
    return key === 'is_shop_produced_product' ? MANUFACTURER : [];
  }

  function set(key: string, value: unknown) {
    const state = watched.get();
    const held = state.fields[key];
    if (!held) return;
    const hasError = toFault(ruleOf(key)?.validate?.(value, {}));
    let fields: State['fields'] = { ...state.fields, [key]: { ...held, value, hasError } };
    if (key === 'is_post_delivery') {
      const check = (size: string) =>
        toFault(ruleOf(size)?.validate?.(fields[size]?.value, { [key]: value }));
      fields = mark(fields, Object.fromEntries(POST_SIZES.map((size) => [size, check(size)])));
    }
    fields = clear(fields, [...findExcused(fields), ...findSettled(key, value)]);
    watched.set({ ...state, fields, isDirty: true });
    onWrite?.(key, value);
  }

  const watched = createWatched<State>({
    fields: Object.fromEntries(
      rules.map(({ key, defaultValue }) => [
        key,
        {
          value: key in unsaved ? unsaved[key] : defaultValue,
          setValue: (value: unknown) => set(key, value),
          hasError: false,
          info: infos[key] ?? {},
        },
      ]),
    ),
    isDirty,
    told: [],
  });

  return {
    get: watched.get,
    subscribe: watched.subscribe,
    /** Takes what the server has got meanwhile. The user has changed nothing. */
    adopt(key: string, value: unknown) {
      const state = watched.get();
      watched.set({ ...state, fields: { ...state.fields, [key]: { ...state.fields[key], value } } });
    },
    getValues: () => valuesOf(watched.get().fields),
    /** Whether one field is right as it stands, whatever its colour. */
    isItemValid(key: string) {
      const validate = ruleOf(key)?.validate;
      const values = valuesOf(watched.get().fields);
      return !validate || validate(values[key], values) === true;
    },
    /** Checks everything, marks what is wrong, and says whether the form can be sent. */
    checkAll(): boolean {
      const state = watched.get();
      const values = valuesOf(state.fields);
      const faults = rules.map(({ key, validate }) => [
        key,
        toFault(validate?.(values[key], values, findOverrides(key, values, infos))),
      ]);
      const marked = mark(state.fields, Object.fromEntries(faults) as Record<string, Fault>);
      const fields = clear(marked, findExcused(marked));
      const told = Object.keys(fields).filter((key) => fields[key].hasError);
      watched.set({ ...state, fields, told });
      return told.length === 0;
    },
  };
}

export type FormState = ReturnType<typeof createFormState>;
