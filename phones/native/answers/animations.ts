import type { Engine, NativeObject } from '../../engine/createEngine';
import type { Answers } from '../createModules';

/** What the drawing thread got: the value itself, since here nothing runs beside the app. */
interface Handed {
  __serializableRef: true;
  value: unknown;
}

const SERIALIZABLE_CACHE = 'node_modules/react-native-worklets/src/memory/serializableMappingCache.native.ts';

const hand = (value: unknown): Handed => ({ __serializableRef: true, value });

const isHanded = (value: unknown): value is Handed =>
  typeof value === 'object' && value !== null && '__serializableRef' in value;

/** The value with all that was handed over inside it. */
function open(given: unknown): unknown {
  const value = isHanded(given) ? given.value : given;
  if (Array.isArray(value)) return value.map(open);
  if (typeof value !== 'object' || value === null || value === given) return value;
  return Object.fromEntries(Object.entries(value).map(([name, one]) => [name, open(one)]));
}

/** Answers to any function: by `given`, or with nothing. */
const answering = (given: NativeObject, usual: () => unknown = () => undefined) =>
  new Proxy(given, { get: (_, name) => given[name as string] ?? usual });

/** The animation packages' own side. Their values are there for both threads, but nothing moves. */
export function animationAnswers(engine: Engine): Answers {
  const { global } = engine;
  let lastHandler = 0;
  const worklets = new Proxy(
    {},
    {
      get(_, name) {
        if (name === 'createShareable') return (_host: number, initial: unknown) => hand(initial);
        if (/^create(Custom)?(Serializable|Synchronizable)/.test(String(name))) return hand;
        return name === 'getStaticFeatureFlag' ? () => false : () => engine.hand({});
      },
    },
  );
  const reanimated = answering({
    registerEventHandler: () => ++lastHandler,
    subscribeForKeyboardEvents: () => ++lastHandler,
    registerSensor: () => -1,
    getStaticFeatureFlag: () => false,
    getSettledUpdates: () => engine.hand([]),
  });

  /** Makes a value that both threads share out of what `createShareable` answered. */
  function unpack(_host: number, handed: Handed) {
    const shared = engine.hand({ value: open(handed.value), _isReanimatedSharedValue: true }) as NativeObject;
    const set = (next: unknown) =>
      (shared.value =
        typeof next === 'function' ? (next as (value: unknown) => unknown)(shared.value) : next);
    Object.assign(shared, {
      get: () => shared.value,
      set,
      modify: set,
      addListener: () => undefined,
      removeListener: () => undefined,
    });
    // Handed to the other thread again, it is known there.
    engine
      .need<{ serializableMappingCache: WeakMap<object, object> }>(SERIALIZABLE_CACHE)
      .serializableMappingCache.set(shared, handed);
    return shared;
  }
  // The package puts its own there, which needs the other thread.
  Object.defineProperty(global, '__shareableGuestUnpacker', { get: () => unpack, set: () => undefined });

  const install = (name: string, proxy: object) => ({
    installTurboModule() {
      global[name] = proxy;
      return true;
    },
  });
  return {
    WorkletsModule: { ...install('__workletsModuleProxy', worklets), start: true },
    ReanimatedModule: install('__reanimatedModuleProxy', reanimated),
    KeyboardController: { getConstants: { keyboardBorderRadius: 0 } },
  };
}
