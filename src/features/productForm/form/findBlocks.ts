import type { ProductFieldGroup, ProductFields } from '@/store/products/types';

import type { FormBlock } from '../fields/block';
import { fieldMap } from '../fields/fieldMap';

export interface ShownBlock {
  group: ProductFieldGroup;
  Draw: FormBlock['Draw'];
  /** The fields of the form that are edited there. */
  keys: string[];
}

/** What the form shows: the server's blocks in their order, but for those that the app doesn't know. */
export const findBlocks = (groups: ProductFieldGroup[], fields: ProductFields): ShownBlock[] =>
  groups.flatMap((group) => {
    const block = fieldMap[group.name];
    if (!block) console.warn(`The product form doesn't know the block ${group.name}`);
    if (!block?.keys.every((key) => fields[key])) return [];
    return {
      group,
      Draw: block.Draw,
      keys: [...block.keys, ...block.spareKeys].filter((key) => fields[key]),
    };
  });
