/*
 * Turns descriptions of native modules and a table of answers into objects that the app can call.
 * Both creators record a call, check its arguments, find the answer and pass the result through
 * engine.hand. React Native's modules are built when first asked for, behind a proxy, and their
 * arguments are checked by type with findMismatch. The Expo modules are all built at once and put
 * into the engine's expo object, which has to exist by then; of their arguments just the number is
 * checked.
 */
import { randomUUID } from 'node:crypto';
import { format } from 'node:util';

import type { Engine, NativeObject } from '../engine/createEngine';
import { findMismatch } from './findMismatch';
import type { ExpoModule } from './readExpoModules';
import type { ModuleSpec } from './readSpecs';

type NativeFunction = (this: unknown, ...args: unknown[]) => unknown;

/** What native halves answer, by module and function. Where nothing stands, they answer nothing. */
export type Answers = Record<string, Record<string, unknown>>;

export interface Call {
  /** The module and its function, with a dot between. */
  name: string;
  args: unknown[];
}

interface Given {
  engine: Engine;
  complain: (text: string) => void;
  /** Every call of a native function, as it comes. */
  calls: Call[];
}

const isFunction = (value: unknown): value is NativeFunction => typeof value === 'function';

/** React Native's own kind of modules: a phone answers them later, so their callbacks wait, too. */
export function createTurboModules(
  { engine, complain, calls }: Given,
  specs: Record<string, ModuleSpec>,
  answers: Answers,
  absent: string[],
) {
  // Replaces each callback among the arguments by one that queues the real call with engine.after,
  // so an answer may call back at once and the app still hears of it later. Other arguments pass
  // unchanged.
  const callLater = (args: unknown[]) =>
    args.map((arg) =>
      isFunction(arg) ? (...values: unknown[]) => engine.after(() => arg(...values.map(engine.hand))) : arg,
    );

  function createDeclared(moduleName: string, { functions, aliases }: ModuleSpec) {
    const module: NativeObject = {};
    for (const [functionName, { params, returnTypeAnnotation }] of Object.entries(functions)) {
      const name = `${moduleName}.${functionName}`;
      // Looked up once, when the module is built; an answer put into the table after that isn't
      // seen.
      const answer = answers[moduleName]?.[functionName];
      module[functionName] = (...args: unknown[]) => {
        // Recorded before the checks and with the app's own callbacks, so a call that is
        // complained of is listed, too.
        calls.push({ name, args });
        if (args.length > params.length)
          complain(`${name} takes ${params.length} arguments: ${format('%j', args)}`);
        // Goes through the declared parameters, not the given arguments, so a required one that
        // was left out is checked as undefined. An optional one may be undefined, but null still
        // has to fit its type.
        params.forEach(({ name: place, optional, typeAnnotation }, index) => {
          if (optional && args[index] === undefined) return;
          const mismatch = findMismatch(args[index], typeAnnotation, place, aliases);
          if (mismatch) complain(`${name}: ${mismatch}`);
        });
        const value = isFunction(answer) ? answer(...callLater(args)) : answer;
        if (returnTypeAnnotation.type === 'PromiseTypeAnnotation') return engine.hand(Promise.resolve(value));
        // Constants fall back to an empty object, so that reading a property of them doesn't
        // throw. Other functions without an answer return undefined.
        return engine.hand(functionName === 'getConstants' ? (value ?? {}) : value);
      };
    }
    return module;
  }

  /** Written without a specification: what stands in for it is all that is known of it. */
  const createUndeclared = (functions: NativeObject) =>
    Object.fromEntries(
      Object.entries(functions).map(([name, answer]) => [
        name,
        isFunction(answer) ? (...args: unknown[]) => engine.hand(answer(...args)) : answer,
      ]),
    );

  const modules = new Map<string, NativeObject | null>();
  function find(name: string) {
    // Absence is asked first, so it wins over both a specification and an answer. A specification
    // in turn wins over the undeclared form, which neither records nor checks its calls.
    if (absent.includes(name)) return null;
    if (specs[name]) return createDeclared(name, specs[name]);
    return answers[name] ? createUndeclared(answers[name]) : null;
  }
  return new Proxy(
    {},
    {
      get(_, name) {
        // Symbols, which the language itself may look up on an object, aren't names of modules.
        if (typeof name !== 'string') return undefined;
        // The check is has and not get, because null is kept as well: a module that wasn't found
        // isn't searched for again. A found one stays the same object at every lookup.
        if (!modules.has(name)) modules.set(name, find(name));
        return modules.get(name);
      },
    },
  );
}

/** Properties that the Kotlin sources name in a way of their own. */
const UNREAD_PROPS: Record<string, string[]> = {
  ExpoVideo: ['player', 'nativeControls', 'contentFit', 'surfaceType', 'useExoShutter', 'fullscreenOptions'],
  ExpoImage: ['borderRadius'],
};

/** What the toolkit asks before it first draws a view of a module. */
const configOf = ({ name, views, events }: ExpoModule, viewName?: string) => {
  // An unknown or missing view name falls back to the first view, so there has to be at least one;
  // getViewConfig sees to that.
  const view = views.find((one) => one.name === viewName) ?? views[0];
  const props = [...view.props, ...(UNREAD_PROPS[name] ?? [])];
  // An event 'onLoad' is listed as topLoad with the registration name onLoad. Events are known by
  // module, so each of its views gets them all.
  return {
    validAttributes: Object.fromEntries(props.map((prop) => [prop, true])),
    directEventTypes: Object.fromEntries(
      events.map((event) => [event.replace(/^on/, 'top'), { registrationName: event }]),
    ),
  };
};

/** The modules of the Expo packages, with their views' functions and the kinds of objects that they make. */
export function createExpoModules(
  { engine, complain, calls }: Given,
  declared: ExpoModule[],
  answers: Answers,
) {
  const { expo } = engine.global;

  function addFunctions(
    target: object,
    owner: string,
    functions: ExpoModule['functions'],
    given: NativeObject = {},
  ) {
    for (const [functionName, { isAsync, parameters }] of Object.entries(functions)) {
      const name = `${owner}.${functionName}`;
      const answer = given[functionName];
      // A function and not an arrow, so that a method of a class passes the object it was called
      // on to its answer.
      const run: NativeFunction = function (...args) {
        calls.push({ name, args });
        // Where the source gave no readable parameters, the number isn't checked. Fewer arguments
        // than declared pass without complaint.
        if (parameters && args.length > parameters.length) {
          complain(
            `${name} takes ${parameters.length} arguments (${parameters.join()}): ${format('%j', args)}`,
          );
        }
        const value = isFunction(answer) ? answer.apply(this, args) : answer;
        return engine.hand(isAsync ? Promise.resolve(value) : value);
      };
      // Defining makes an own property even where the target inherits a setter or a read-only
      // property of that name, which an assignment would run into.
      Object.defineProperty(target, functionName, {
        value: run,
        enumerable: true,
        configurable: true,
        writable: true,
      });
    }
  }

  for (const { name, functions, constants, classes, views } of declared) {
    const given = answers[name] ?? {};
    const module = new expo.NativeModule();
    module.__expo_module_name__ = name;
    addFunctions(module, name, functions, given);
    // Constants come after the functions, so one with the same name would replace the function.
    // Without an answer a constant is null.
    constants.forEach((constant) => (module[constant] = engine.hand(given[constant] ?? null)));
    for (const { name: className, functions: methods } of classes) {
      const kind = (given[className] ?? engine.run('(class extends expo.SharedObject {})')) as NativeFunction;
      addFunctions(
        kind.prototype as object,
        `${name}.${className}`,
        methods,
        answers[`${name}.${className}`],
      );
      module[className] = kind;
    }
    module.ViewPrototypes = engine.hand({});
    views.forEach((view, index) => {
      const prototype = engine.hand({}) as object;
      addFunctions(prototype, `${name}.${view.name}`, view.functions);
      // The first view is also found by the module's name alone: a module M with views A and B
      // registers M, M_A and M_B.
      const names = index === 0 ? [name, `${name}_${view.name}`] : [`${name}_${view.name}`];
      names.forEach((viewName) => ((module.ViewPrototypes as NativeObject)[viewName] = prototype));
    });
    expo.modules[name] = module;
  }
  expo.uuidv4 = randomUUID;
  expo.getViewConfig = (moduleName: string, viewName?: string) => {
    const module = declared.find(({ name, views }) => name === moduleName && views.length > 0);
    return engine.hand(module ? configOf(module, viewName) : null);
  };
}
