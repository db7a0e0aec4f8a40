/*
 * Checks a value from the app against the type that a native function declares, and describes the
 * first thing that doesn't fit. It unwraps nullable types and aliases, tests the outer kind, and
 * then calls itself for the elements of arrays and the properties of objects. The place grows on
 * the way down, so the message names the exact spot.
 */
import type {
  NativeModuleAliasMap,
  NativeModuleTypeAnnotation,
  Nullable,
  PropTypeAnnotation,
} from '@react-native/codegen/lib/CodegenSchema';
import { format } from 'node:util';

export type NativeType = Nullable<NativeModuleTypeAnnotation> | PropTypeAnnotation;

/**
 * Infinity counts as a number here, but not as an Int32, which has to be whole.
 */
const isNumber = (value: unknown) => typeof value === 'number' && !Number.isNaN(value);
/**
 * Arrays count as records, too.
 */
const isRecord = (value: unknown) => typeof value === 'object' && value !== null;

/** What native code takes for each simple type; it ends the app, or quietly does nothing, over anything else. */
const KINDS: Record<string, (value: unknown) => boolean> = {
  StringTypeAnnotation: (value) => typeof value === 'string',
  BooleanTypeAnnotation: (value) => typeof value === 'boolean',
  NumberTypeAnnotation: isNumber,
  DoubleTypeAnnotation: isNumber,
  FloatTypeAnnotation: isNumber,
  Int32TypeAnnotation: Number.isInteger,
  FunctionTypeAnnotation: (value) => typeof value === 'function',
  GenericObjectTypeAnnotation: isRecord,
  ObjectTypeAnnotation: isRecord,
  ArrayTypeAnnotation: Array.isArray,
};

/** Tells what about a value a native half wouldn't take, or nothing when it would. */
export function findMismatch(
  value: unknown,
  type: NativeType,
  place: string,
  aliases: NativeModuleAliasMap = {},
): string | undefined {
  const wrong = (wanted: string) => `${place}: ${wanted} expected, got ${format('%j', value)?.slice(0, 80)}`;
  if (type.type === 'NullableTypeAnnotation') {
    // Undefined is taken as well as null.
    return value == null ? undefined : findMismatch(value, type.typeAnnotation, place, aliases);
  }
  if (type.type === 'TypeAliasTypeAnnotation') return findMismatch(value, aliases[type.name], place, aliases);
  if (type.type === 'StringEnumTypeAnnotation' || type.type === 'Int32EnumTypeAnnotation') {
    return (type.options as readonly unknown[]).includes(value)
      ? undefined
      : wrong(type.options.join(' or '));
  }
  // A type without an entry in KINDS gives undefined, not false, and so passes. Returning here
  // also protects the steps below, which rely on a real array or object.
  if (KINDS[type.type]?.(value) === false) return wrong(type.type.replace('TypeAnnotation', ''));

  if (type.type === 'ArrayTypeAnnotation') {
    return (value as unknown[])
      .map((one, index) => findMismatch(one, type.elementType as NativeType, `${place}[${index}]`, aliases))
      .find(Boolean);
  }
  if (type.type === 'ObjectTypeAnnotation') {
    // With place 'options', a Number property id and the value { id: 'a' }, this gives
    // 'options.id: Number expected, got "a"'. Properties that the type doesn't declare aren't
    // reported.
    return type.properties
      .map(({ name, optional, typeAnnotation }) => {
        const part = (value as Record<string, unknown>)[name];
        if (part == null && optional) return undefined;
        return findMismatch(part, typeAnnotation, `${place}.${name}`, aliases);
      })
      .find(Boolean);
  }
  return undefined;
}
