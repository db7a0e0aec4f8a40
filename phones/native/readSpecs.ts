import { FlowParser } from '@react-native/codegen/lib/parsers/flow/parser';
import { TypeScriptParser } from '@react-native/codegen/lib/parsers/typescript/parser';
import type {
  ComponentShape,
  NativeModuleAliasMap,
  NativeModuleFunctionTypeAnnotation,
  NativeModuleSchema,
} from '@react-native/codegen/lib/CodegenSchema';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { Platform } from '../Device';
import { aboutPackage, findFiles, packagesWith } from './packages';

export interface ModuleSpec {
  aliases: NativeModuleAliasMap;
  functions: Record<string, NativeModuleFunctionTypeAnnotation>;
}

const SPECS = /Native\w+\.(ts|js)$/;
const parsers = { ts: new TypeScriptParser(), js: new FlowParser() };

function readSpec(path: string) {
  if (!/TurboModuleRegistry|codegenNativeComponent/.test(readFileSync(path, 'utf8'))) return [];
  try {
    return Object.entries(parsers[path.endsWith('.ts') ? 'ts' : 'js'].parseFile(path).modules);
  } catch {
    // A few are only half written for the generator, which leaves them out, too.
    return [];
  }
}

const toSpec = ({ aliasMap, spec }: NativeModuleSchema): ModuleSpec => ({
  aliases: aliasMap,
  functions: Object.fromEntries(
    spec.methods.map(({ name, typeAnnotation: type }) => [
      name,
      type.type === 'NullableTypeAnnotation' ? type.typeAnnotation : type,
    ]),
  ),
});

/**
 * What the native halves of React Native and its packages offer on a phone: the specifications that their code is
 * generated from tell each module's functions, each component's properties, and the type of every value.
 */
export function readSpecs(platform: Platform) {
  const ownName = platform === 'ios' ? 'iOS' : 'android';
  const endingOfOther = platform === 'ios' ? /Android$/ : /IOS$/;
  const folders = [
    'react-native/src/private',
    'react-native/Libraries',
    ...packagesWith('package.json').flatMap((name) => {
      const config = name !== 'react-native' && aboutPackage(name).codegenConfig;
      return config ? join(name, config.jsSrcsDir ?? '') : [];
    }),
  ];
  const modules: Record<string, ModuleSpec> = {};
  const components: Record<string, ComponentShape> = {};
  for (const [fileName, schema] of folders.flatMap((folder) => findFiles(folder, SPECS)).flatMap(readSpec)) {
    if (schema.type === 'Component') {
      for (const [name, component] of Object.entries(schema.components)) {
        if (!component.excludedPlatforms?.includes(ownName)) components[name] = component;
      }
    } else if (!endingOfOther.test(fileName) && !schema.excludedPlatforms?.includes(ownName)) {
      modules[schema.moduleName] = toSpec(schema);
    }
  }
  return { modules, components };
}
