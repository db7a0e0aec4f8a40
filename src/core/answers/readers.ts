/**
 * What the marketplace sends becomes what the app's types say. It is loosely typed: numbers come as texts, a yes as 1 or
 * "1", an empty record as [], a filtered list as {"1": …, "3": …}, and what is absent as null.
 *
 *     const member = record({
 *       id: needed(integer),          // a member without one can't be read
 *       name: or(text, ''),           // always there
 *       phone: text,                  // may be absent
 *       roles: or(list(integer), []),
 *     });
 *     type Member = Content<typeof member>;
 *
 * A reader never throws. It gives nothing for what it can't read.
 */
export interface Reader<T> {
  (raw: unknown): T | undefined;
}

/** A reader whose field is always there. */
export interface SureReader<T> extends Reader<T> {
  readonly isSure: true;
}

/** A reader of what the record around it can't do without. */
export interface NeededReader<T> extends SureReader<T> {
  readonly isNeeded: true;
}

/** What a reader gives. */
export type Content<R> = R extends (raw: never) => infer T ? Exclude<T, undefined> : never;

/** A record as the marketplace sends it. Any key may be missing. */
export type RawRecord = Record<string, unknown>;

type Fields = Record<string, Reader<unknown>>;

type Flat<T> = { [K in keyof T]: T[K] };

type RecordOf<F> = Flat<
  { [K in keyof F as F[K] extends { isSure: true } ? K : never]: Content<F[K]> } & {
    [K in keyof F as F[K] extends { isSure: true } ? never : K]?: Content<F[K]>;
  }
>;

/** A record's reader, with what `part` needs of it. */
export interface RecordReader<F> extends Reader<RecordOf<F>> {
  readonly fields: F;
}

/** What a part names: the value of a field, or null for nothing. */
type PartOf<F> = Flat<
  { [K in keyof F as F[K] extends { isNeeded: true } ? K : never]: Content<F[K]> } & {
    [K in keyof F as F[K] extends { isNeeded: true } ? never : K]?:
      Content<F[K]> | (F[K] extends { isSure: true } ? never : null);
  }
>;

const isObject = (raw: unknown): raw is RawRecord => typeof raw === 'object' && raw !== null;

/** What has been left out since somebody last asked: where it stood, and never what it held. */
let leftOut: string[] = [];

export function takeLeftOut(): string[] {
  const taken = leftOut;
  leftOut = [];
  return taken;
}

export const text: Reader<string> = (raw) =>
  typeof raw === 'string'
    ? raw
    : typeof raw === 'number' && !Number.isNaN(raw) // Infinity is nothing that JSON can hold.
      ? String(raw)
      : undefined;

/** A sum of money that is only shown, and stays as it was written. */
export const sum: Reader<number | string> = (raw) =>
  typeof raw === 'number' ? raw : typeof raw === 'string' && raw !== '' ? raw : undefined;

export const number: Reader<number> = (raw) => {
  if (typeof raw !== 'number' && (typeof raw !== 'string' || raw.trim() === '')) return undefined;
  const value = Number(raw);
  return Number.isFinite(value) ? value : undefined;
};

export const integer: Reader<number> = (raw) => {
  const value = number(raw);
  return value === undefined ? undefined : Math.trunc(value);
};

/** The whole number that a value begins with: 12 of "12 pcs"; not a number where there is none. */
export const leadingInteger = (raw: unknown): number =>
  raw == null ? NaN : Number.isSafeInteger(raw) ? (raw as number) : parseInt(String(raw), 10);

/** Written in the same way whether it came as a number or as a text, so that two can be compared. */
export const id: Reader<number | string> = (raw) => {
  const value = text(raw)?.trim();
  return value && (/^[1-9]\d{0,14}$/.test(value) ? Number(value) : value);
};

/** True for 1, "1", true and "true"; false for anything else that is there. */
export const flag: Reader<boolean> = (raw) =>
  raw == null || isObject(raw) ? undefined : raw === 'true' || Number(raw) === 1;

/** For an answer that nobody reads, and for what is handed on unread. */
export const anything: Reader<unknown> = (raw) => raw ?? undefined;

/** A record as it was sent, for a reader of its own that comes later. */
export const untouched: Reader<RawRecord> = (raw) => (isObject(raw) ? raw : undefined);

/** One of the codes that the app knows, be it sent as a number or as a text. */
export const oneOf =
  <const T extends string | number>(...known: readonly T[]): Reader<T> =>
  (raw) =>
    typeof raw === 'string' || typeof raw === 'number'
      ? known.find((code) => String(code) === String(raw))
      : undefined;

/** How many entries came in a list of which some were left out. */
const sentCounts = new WeakMap<readonly unknown[], number>();

/** How many entries the marketplace has sent: a page of which one can't be read is a full page all the same. */
export const countSent = (entries: readonly unknown[]): number => sentCounts.get(entries) ?? entries.length;

/** Entries that can't be read are left out and reported. A list that has only such ones can't be read. */
export const list =
  <T>(read: Reader<T>): Reader<T[]> =>
  (raw) => {
    if (!isObject(raw)) return undefined;
    const entries = Array.isArray(raw) ? (raw as unknown[]) : Object.values(raw);
    const known: T[] = [];
    for (const entry of entries) {
      const value = read(entry);
      if (value !== undefined) known.push(value);
      else leftOut.push('an entry of a list');
    }
    if (known.length < entries.length) sentCounts.set(known, entries.length);
    return known.length > 0 || entries.length === 0 ? known : undefined;
  };

/** A list of one may come without the list around it. */
export const oneOrMore = <T>(read: Reader<T>): Reader<T[]> => {
  const readAll = list(read);
  return (raw) => {
    const one = Array.isArray(raw) ? undefined : read(raw);
    return one === undefined ? readAll(raw) : [one];
  };
};

/** A map by keys that the marketplace chooses. */
export const dictionary =
  <T>(read: Reader<T>): Reader<Record<string, T>> =>
  (raw) => {
    if (!isObject(raw)) return undefined;
    const known: Record<string, T> = {};
    for (const key of Object.keys(raw)) {
      const value = read(raw[key]);
      if (value !== undefined) known[key] = value;
    }
    return known;
  };

const listFields = (fields: Fields) =>
  Object.entries(fields).map(([name, read]) => ({
    name,
    read,
    isNeeded: (read as Partial<NeededReader<unknown>>).isNeeded,
  }));

/** The fields that are named, and no others. */
export function record<F extends Fields>(fields: F): RecordReader<F> {
  const known = listFields(fields);
  const readRecord = (raw: unknown) => {
    if (!isObject(raw)) return undefined;
    const found: Record<string, unknown> = {};
    for (const { name, read, isNeeded } of known) {
      const value = read(raw[name]);
      if (value !== undefined) found[name] = value;
      else if (isNeeded) {
        leftOut.push(`a record without ${name}`);
        return undefined;
      }
    }
    return found as RecordOf<F>;
  };
  return Object.assign(readRecord, { fields });
}

const parts = new WeakSet<object>();

/** Whether a record came as a part of what the marketplace holds. */
export const isPart = (answer: object): boolean => parts.has(answer);

/** For a part that was made from another one. */
export function asPart<T extends object>(answer: T): T {
  parts.add(answer);
  return answer;
}

/** How the marketplace writes that there is nothing, where something could be. */
const isNothing = (raw: unknown) =>
  raw === null || raw === '' || raw === false || (isObject(raw) && Object.keys(raw).length === 0);

/**
 * A record that says only what it names. What it names as nothing is null, or what `or` puts in its place; what it
 * doesn't name isn't there, also not by `or`. `lay` puts it over what is held.
 *
 *     part(record({ name: or(text, ''), email: text, phone: text }))({ name: null, email: null }) // { name: '', email: null }
 */
export function part<F extends Fields>({ fields }: RecordReader<F>): Reader<PartOf<F>> {
  const known = listFields(fields);
  return (raw) => {
    if (!isObject(raw)) return undefined;
    const found: Record<string, unknown> = {};
    for (const { name, read, isNeeded } of known) {
      const value = raw[name] === undefined ? undefined : read(raw[name]);
      if (value !== undefined) found[name] = value;
      else if (isNeeded) {
        leftOut.push(`a record without ${name}`);
        return undefined;
      } else if (isNothing(raw[name])) found[name] = null;
    }
    return asPart(found) as PartOf<F>;
  };
}

/** The reader of an answer to something that was sent. */
interface YesReader<T> extends Reader<T> {
  readonly isYes: true;
}

/**
 * The answer to something that was sent: its `status` alone says whether that was done. It may bring something, and what
 * can't be read of it is as good as nothing.
 */
export const yes = <T = unknown>(read: Reader<T> = () => undefined): YesReader<T> =>
  Object.assign((raw: unknown) => read(raw), { isYes: true } as const);

export const isYesReader = (read?: Reader<unknown>): boolean =>
  !!(read as Partial<YesReader<unknown>>)?.isYes;

/** An empty record stands for none, however it is written. */
export const filled =
  <T>(read: Reader<T>): Reader<T> =>
  (raw) =>
    isObject(raw) && Object.keys(raw).length > 0 ? read(raw) : undefined;

/** A value in place of one that is absent. */
export const or = <T, D>(read: Reader<T>, absent: D): SureReader<T | D> =>
  Object.assign((raw: unknown) => read(raw) ?? absent, { isSure: true } as const);

/** A field without which the record around it can't be read. */
export const needed = <T>(read: Reader<T>): NeededReader<T> =>
  Object.assign((raw: unknown) => read(raw), { isSure: true, isNeeded: true } as const);

/** For a part: a list that is empty however that is written. One that can't be read counts as not named. */
export const listOrNone = <T>(read: Reader<T>): SureReader<T[]> => {
  const readAll = list(read);
  const readList = (raw: unknown) => (raw == null || raw === '' || raw === false ? [] : readAll(raw));
  return Object.assign(readList, { isSure: true } as const);
};

/** What an answer is about: an empty list where it is absent, but an answer where it can't be read has failed. */
export const listed = <T>(read: Reader<T>) => needed(listOrNone(read));

/** Goes on from what was read. */
export const into =
  <T, R>(read: Reader<T>, go: (value: T) => R | undefined): Reader<R> =>
  (raw) => {
    const value = read(raw);
    return value === undefined ? undefined : go(value);
  };

/** The first of several readings that gives something: for what comes in more than one form. */
export const either =
  <T, R>(first: Reader<T>, second: Reader<R>): Reader<T | R> =>
  (raw) =>
    first(raw) ?? second(raw);
