/** What form fields and JSON bodies consist of. A form holds texts, lists and records only. */
export type Value = string | number | boolean | null | undefined | Value[] | Fields;
export type Fields = { [name: string]: Value };
