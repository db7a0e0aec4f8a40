import type { Choice, Id } from '@/store/products/types';

import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';
import { ChoiceChips } from './ChoiceChips';

interface Props {
  title?: string;
  text?: string;
  /** The id of the sheet that tells more. */
  help?: string;
  field: FormField<Id[]>;
}

/** Any number of several. */
export const MultiChipsField = ({ field: { value, setValue, info }, ...frame }: Props) => (
  <FieldBlock {...frame}>
    <ChoiceChips
      choices={(info.values ?? []) as Choice[]}
      isChosen={(id) => value.includes(id)}
      onPress={(id) =>
        setValue(value.includes(id) ? value.filter((chosen) => chosen !== id) : [...value, id])
      }
    />
  </FieldBlock>
);
