import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { Platform } from '../Device';
import { findFiles, packagesWith } from './packages';

interface ExpoFunction {
  isAsync: boolean;
  /** Unknown where the source names a function that stands elsewhere. */
  parameters?: string[];
}

interface Members {
  functions: Record<string, ExpoFunction>;
  constants: string[];
  props: string[];
}

interface Part extends Members {
  name: string;
}

export interface ExpoModule extends Part {
  views: Part[];
  /** What the views tell of. */
  events: string[];
  /** Kinds of objects that native code makes for the app. */
  classes: Part[];
}

const SOURCES = {
  android: { folder: 'android/src/main', ending: /\.kt$/ },
  ios: { folder: 'ios', ending: /\.swift$/ },
};
const COMMENTS = /\/\*[\s\S]*?\*\/|(?<!:)\/\/.*$/gm;

const capture = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, found]) => found);

/** What stands between a brace and its partner. */
function blockAt(text: string, brace: number) {
  let depth = 0;
  for (let at = brace; at < text.length; at++) {
    if (text[at] === '{') depth++;
    else if (text[at] === '}' && --depth === 0) return text.slice(brace + 1, at);
  }
  return text.slice(brace + 1);
}

/** Splits at the commas that stand in no brackets. */
function splitList(list: string) {
  const parts = [''];
  let depth = 0;
  for (const sign of list.replaceAll('->', '')) {
    if ('<([{'.includes(sign)) depth++;
    if ('>)]}'.includes(sign)) depth--;
    if (sign === ',' && depth === 0) parts.push('');
    else parts[parts.length - 1] += sign;
  }
  return parts.map((part) => part.trim()).filter(Boolean);
}

/** The parameters of a closure: `{ id: Int, name: String -> …` in Kotlin, `{ (id: Int, name: String) in …` in Swift. */
const HEADS = {
  android: /^\s*([\w@]+\s*:[^{}]+?)\s*->/,
  ios: /^\s*(?:\[[^\]]*\]\s*)?\(([^{}]*?)\)\s*(?:async\s*)?(?:throws\s*)?(?:->\s*[^{}]+?)?\s*in\b/,
};

function readParameters(text: string, platform: Platform) {
  const brace = text.indexOf('{');
  if (brace < 0 || text.slice(0, brace).includes('\n\n')) return undefined;
  const list = HEADS[platform].exec(text.slice(brace + 1, brace + 900))?.[1] ?? '';
  // The toolkit passes the promise itself.
  return splitList(list).filter((parameter) => !/:\s*Promise\b/.test(parameter));
}

function readMembers(text: string, platform: Platform): Members {
  const functions = text.matchAll(/\b(?:Static)?(Async)?Function(?:<[^(]*>)?\(\s*"(\w+)"/g);
  return {
    functions: Object.fromEntries(
      [...functions].map(({ 0: { length }, 1: async, 2: name, index }) => [
        name,
        { isAsync: Boolean(async), parameters: readParameters(text.slice(index + length), platform) },
      ]),
    ),
    constants: capture(text, /\b(?:Constant|Property)(?:<[^(]*>)?\(\s*"(\w+)"/g),
    props: capture(text, /\bProp(?:<[^(]*>)?\(\s*"(\w+)"/g),
  };
}

/** Takes the parts that a pattern begins out of the text, and reads each by itself. */
function takeParts(text: string, pattern: RegExp, platform: Platform) {
  let rest = text;
  const parts = [...text.matchAll(pattern)].map(({ 0: start, 1: ownName, 2: typeName, index }) => {
    const body = blockAt(text, text.indexOf('{', index + start.length - 1));
    rest = rest.replace(body, '');
    const name = /\bName\(\s*"(\w+)"/.exec(body)?.[1] ?? (ownName || typeName);
    return { name, ...readMembers(body, platform) };
  });
  return { parts, rest };
}

/** Names that stand in constants of the file are put in their places. */
const withConstants = (text: string) =>
  [...text.matchAll(/\bval\s+(\w+)\s*(?::\s*String)?\s*=\s*("\w+")/g)].reduce(
    (filled, [, name, value]) => filled.replace(new RegExp(`\\(\\s*${name}\\b`, 'g'), `(${value}`),
    text,
  );

function readModule(path: string, platform: Platform): ExpoModule | undefined {
  const text = withConstants(readFileSync(path, 'utf8').replace(COMMENTS, ''));
  const name = /\bName\(\s*"(\w+)"/.exec(text)?.[1];
  if (!name || !/ModuleDefinition|definition\(\)/.test(text)) return undefined;
  const views = takeParts(text, /\bView\(()\s*(\w+)(?:::class|\.self)[^)]*\)/g, platform);
  const classes = takeParts(
    views.rest,
    /\bClass(?:<[^(]*>)?\(\s*(?:"(\w+)"\s*,\s*)?(\w+)?(?:::class|\.self)?[^)]*\)/g,
    platform,
  );
  return {
    name,
    ...readMembers(classes.rest, platform),
    views: views.parts,
    events: capture(text, /"(on[A-Z]\w+)"/g),
    classes: classes.parts,
  };
}

/** What the native halves of the Expo packages offer on a phone, read from their Kotlin and Swift sources. */
export function readExpoModules(platform: Platform): ExpoModule[] {
  const { folder, ending } = SOURCES[platform];
  return packagesWith('expo-module.config.json')
    .flatMap((name) => findFiles(join(name, folder), ending))
    .flatMap((path) => readModule(path, platform) ?? []);
}
