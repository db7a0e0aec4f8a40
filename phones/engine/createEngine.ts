import { format } from 'node:util';
import vm from 'node:vm';

import { runtimeGlobals } from './runtimeGlobals';

/** A module of the app, as a readable bundle keeps it. */
interface BundledModule {
  verboseName: string;
}

/** What the app and its toolkit find around themselves, as far as we touch it. */
export interface AppGlobal {
  Array: ArrayConstructor;
  Error: ErrorConstructor;
  Object: ObjectConstructor;
  Promise: PromiseConstructor;
  expo: {
    modules: Record<string, NativeObject>;
    NativeModule: new () => NativeObject;
    [name: string]: unknown;
  };
  __r: ((id: number) => unknown) & { getModules: () => Map<number, BundledModule> };
  [name: string]: unknown;
}

export type NativeObject = Record<string, unknown>;
type AnyFunction = (...args: unknown[]) => unknown;

/** These live natively on a phone, and every Expo package builds on them. */
const EXPO_CLASSES = `
  class EventEmitter {
    #listeners = new Map();
    #of(name) {
      if (!this.#listeners.has(name)) this.#listeners.set(name, new Set());
      return this.#listeners.get(name);
    }
    addListener(name, listener) {
      this.#of(name).add(listener);
      return { remove: () => this.removeListener(name, listener) };
    }
    removeListener(name, listener) { this.#of(name).delete(listener); }
    removeAllListeners(name) { this.#listeners.delete(name); }
    emit(name, ...args) { [...this.#of(name)].forEach((listener) => listener(...args)); }
    listenerCount(name) { return this.#of(name).size; }
  }
  class SharedObject extends EventEmitter { release() {} }
  class SharedRef extends SharedObject {}
  class NativeModule extends EventEmitter { removeListeners() {} }
  globalThis.expo = { EventEmitter, SharedObject, SharedRef, NativeModule, modules: {} };`;

/** Node.js knows them, the phones' engine doesn't. */
const MISSING_INTL = [
  'PluralRules',
  'RelativeTimeFormat',
  'ListFormat',
  'DisplayNames',
  'Segmenter',
  'Locale',
];

/** A JavaScript engine as the app finds it on a phone: with a world of objects of its own, timers and a console. */
export function createEngine(complain: (text: string) => void) {
  const context = vm.createContext({});
  const run = <T>(code: string) => vm.runInContext(code, context) as T;
  const global = run<AppGlobal>('globalThis');
  const timers = new Set<NodeJS.Timeout>();
  let isOff = false;

  /** The app's own code, called from outside: what it throws is a complaint, and once it has ended nothing runs. */
  const guard =
    <Args extends unknown[]>(called: (...args: Args) => unknown) =>
    (...args: Args) => {
      if (isOff) return undefined;
      try {
        return called(...args);
      } catch (error) {
        complain(`Thrown: ${format(error)}`);
        return undefined;
      }
    };

  /** A value of ours as one of the app's own world, where `instanceof` and prototypes are others. */
  function hand(value: unknown): unknown {
    if (value instanceof Promise) {
      return new global.Promise((resolve, reject) => value.then((result) => resolve(hand(result)), reject));
    }
    if (Array.isArray(value)) return global.Array.from(value, hand);
    if (typeof value !== 'object' || value === null || Object.getPrototypeOf(value) !== Object.prototype) {
      return value;
    }
    return global.Object.fromEntries(Object.entries(value).map(([name, one]) => [name, hand(one)]));
  }

  const timer =
    (start: typeof setTimeout | typeof setInterval, isOnce: boolean) =>
    (called: (...args: unknown[]) => unknown, delay?: number, ...args: unknown[]) => {
      const held = start(() => {
        if (isOnce) timers.delete(held);
        guard(called)(...args);
      }, delay);
      timers.add(held);
      return Number(held);
    };
  const after = timer(setTimeout, true);

  const note = (...args: unknown[]) => complain(`Console: ${format(...args)}`);
  const ignore = () => undefined;
  run(`[${MISSING_INTL.map((name) => `'${name}'`)}].forEach((name) => delete Intl[name]);${EXPO_CLASSES}`);
  Object.assign(global, {
    ...runtimeGlobals(after, complain),
    global,
    setTimeout: after,
    setInterval: timer(setInterval, false),
    clearTimeout: (id: number) => clearTimeout(id),
    clearInterval: (id: number) => clearInterval(id),
    console: {
      ...Object.fromEntries(Object.keys(console).map((name) => [name, ignore])),
      error: note,
      warn: note,
    },
  });

  return {
    global,
    run,
    hand,
    guard,
    after,
    /** Calls a function of one of the app's objects with values of ours. */
    call: (owner: object, name: string, ...args: unknown[]) =>
      guard(() => (owner as Record<string, AnyFunction>)[name](...args.map(hand)))(),
    /** A module of the app or of a package, by its path from the root of the repository. */
    need<T>(path: string): T {
      for (const [id, { verboseName }] of global.__r.getModules()) {
        if (verboseName === path) return global.__r(id) as T;
      }
      throw new Error(`The bundle has no ${path}`);
    },
    runScript: (script: vm.Script) => script.runInContext(context),
    stop() {
      isOff = true;
      timers.forEach((held) => clearTimeout(held));
    },
  };
}

export type Engine = ReturnType<typeof createEngine>;
