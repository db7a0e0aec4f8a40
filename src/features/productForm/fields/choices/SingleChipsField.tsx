import type { Choice, Id } from '@/store/products/types';

import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';
import { ChoiceChips } from './ChoiceChips';

interface Props {
  title?: string;
  field: FormField<Id>;
}

/** One of several, or none. */
export function SingleChipsField({ title, field: { value, setValue, info } }: Props) {
  const isChosen = (id: Id) => String(id) === String(value);
  return (
    <FieldBlock title={title}>
      <ChoiceChips
        choices={(info.values ?? []) as Choice[]}
        isChosen={isChosen}
        onPress={(id) => setValue(isChosen(id) ? 0 : id)}
      />
    </FieldBlock>
  );
}
