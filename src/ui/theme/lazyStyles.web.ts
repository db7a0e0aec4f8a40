import { StyleSheet } from 'react-native';

type Styles = Record<string, object>;

// Kept in a record: a build reads a plain constant anew at each use, and would find the one below.
const original = { create: StyleSheet.create as (styles: Styles) => Styles };

/** A page turns each style into rules of its own, which takes long: only those are made that something is drawn with. */
function createLazily(styles: Styles): Styles {
  const made: Styles = {};
  for (const name of Object.keys(styles)) {
    Object.defineProperty(made, name, {
      enumerable: true,
      configurable: true,
      get() {
        const value = original.create({ [name]: styles[name] })[name];
        Object.defineProperty(made, name, { value, enumerable: true });
        return value;
      },
    });
  }
  return made;
}

Object.assign(StyleSheet, { create: createLazily });
