import type english from '../../../locales/en.json';

/** Where the texts of a table are. The forms of a plural entry are one text. */
type Keys<Table> = {
  [Name in keyof Table & string]: Table[Name] extends string | { one: string; other: string }
    ? Name
    : `${Name}.${Keys<Table[Name]>}`;
}[keyof Table & string];

/** A text of the app. English has all of them. */
export type TextKey = Keys<typeof english>;

type NameIn<Key, Section extends string> = Key extends `${Section}.${infer Name}` ? Name : never;

/** The texts of one section by the rest of their key, for code that puts the section before it. */
export type TextNameIn<Section extends string> = NameIn<TextKey, Section>;
