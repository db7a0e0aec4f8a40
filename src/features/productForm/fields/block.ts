import { createElement, memo, type ComponentType } from 'react';

import type { ProductFieldGroup } from '@/store/products/types';

import type { FormField } from './FormField';
import type { FieldKey, FormValues } from './FormValues';

export type BlockProps<Key extends FieldKey, Spare extends FieldKey = never> = {
  group: ProductFieldGroup;
} & { [Name in Key]: FormField<FormValues[Name]> } & { [Name in Spare]?: FormField<FormValues[Name]> };

/** A block of the form: the fields that it edits, and how it is drawn. */
export interface FormBlock {
  keys: readonly FieldKey[];
  /** Fields that the form may lack; without one of the others the block isn't drawn. */
  spareKeys: readonly FieldKey[];
  Draw: ComponentType<{ group: ProductFieldGroup }>;
}

/**
 * Says which fields a block edits; it receives each as a property of the field's name, and is drawn again only when one
 * of them changes:
 *
 *     Brand: block(['brand'], ({ group, brand }) => <TextField title={group.title} field={brand} />),
 */
export const block = <Key extends FieldKey, Spare extends FieldKey = never>(
  keys: readonly Key[],
  draw: (props: BlockProps<Key, Spare>) => React.ReactNode,
  spareKeys: readonly Spare[] = [],
): FormBlock => ({
  keys,
  spareKeys,
  // The block is a component within the memo: effect events of one that is itself a memo see old values (React 19.2).
  Draw: memo(function Block(props) {
    return createElement(draw as never, props);
  }),
});
