import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import vm from 'node:vm';

import { createRenderer } from './drawing/createRenderer';
import type { Device, Platform } from './Device';
import { createEngine } from './engine/createEngine';
import { animationAnswers } from './native/answers/animations';
import { expoAnswers } from './native/answers/expo';
import { createNetwork } from './native/answers/network';
import { serviceAnswers } from './native/answers/services';
import { absentModules, toolkitAnswers } from './native/answers/toolkit';
import { createExpoModules, createTurboModules, type Call } from './native/createModules';
import { readExpoModules } from './native/readExpoModules';
import { readSpecs } from './native/readSpecs';

/** As the native projects start it. */
const APP_NAME = 'QvApp';

/** The bundle and what the packages declare, which are the same for every run. */
function readBuild(platform: Platform) {
  const folder = join(dirname(__dirname), `dist/phones/_expo/static/js/${platform}`);
  const [name] = readdirSync(folder);
  const script = new vm.Script(readFileSync(join(folder, name), 'utf8'), { filename: `${platform}.js` });
  return { script, specs: readSpecs(platform), expoModules: readExpoModules(platform) };
}

const builds = new Map<Platform, ReturnType<typeof readBuild>>();
function buildOf(platform: Platform) {
  const build = builds.get(platform) ?? readBuild(platform);
  builds.set(platform, build);
  return build;
}

interface Surroundings {
  device: Device;
  /** Where the marketplace is. */
  origin: string;
  /** Takes every call of a native function. */
  calls: Call[];
  complain: (text: string) => void;
}

/** One run of the app, from the start of its process to its end. */
export function createRun({ device, origin, calls, complain }: Surroundings) {
  const { script, specs, expoModules } = buildOf(device.platform);
  const engine = createEngine(complain);
  const callable = new Map<string, () => object>();
  /** Calls a part of the toolkit that waits for the phone. */
  const call = (part: string, name: string, ...args: unknown[]) =>
    engine.call(callable.get(part)!(), name, ...args);
  const emit = (name: string, event?: unknown) => call('RCTDeviceEventEmitter', 'emit', name, event);

  const network = createNetwork(device, emit, complain);
  const renderer = createRenderer(engine, complain, specs.components);
  const given = { engine, complain, calls };
  const answers = {
    ...toolkitAnswers(device, engine),
    ...animationAnswers(engine),
    ...serviceAnswers,
    ...network.answers,
    ...renderer.answers,
  };
  Object.assign(engine.global, {
    __API_ORIGIN__: origin,
    RN$registerCallableModule: (name: string, find: () => object) => callable.set(name, find),
    __nativeComponentRegistry__hasComponent: (name: string) =>
      name in specs.components || name.startsWith('RCT'),
    nativeModuleProxy: createTurboModules(given, specs.modules, answers, absentModules(device)),
  });
  createExpoModules(given, expoModules, expoAnswers(device, engine));
  engine.runScript(script);

  return {
    ...engine,
    emit,
    /** An event of an Expo module. */
    emitFrom: (module: string, name: string, event: object) =>
      engine.call(engine.global.expo.modules[module], 'emit', name, event),
    renderer,
    isBusy: network.isBusy,
    show: () =>
      call('AppRegistry', 'runApplication', APP_NAME, { rootTag: 11, initialProps: {}, fabric: true }),
    stop() {
      engine.stop();
      network.stop();
    },
  };
}

export type Run = ReturnType<typeof createRun>;
