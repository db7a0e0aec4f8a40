import type { RowError } from '@/store/products/productFormFields';
import type { ProductFieldInfo } from '@/store/products/types';

/**
 * One field of the form as its widget sees it. It is the same object until something of the field changes, and
 * `setValue` always is. Widgets write the whole value at each change, never check it by themselves, and only colour
 * what is wrong: the form says under the block what is missing, and takes the user there.
 */
export interface FormField<Value = unknown> {
  value: Value;
  setValue: (value: Value) => void;
  /** For a list of rows: the wrong ones. */
  hasError: boolean | RowError[];
  /** How the server describes the field: its label, choices, units, bounds. */
  info: ProductFieldInfo;
}
