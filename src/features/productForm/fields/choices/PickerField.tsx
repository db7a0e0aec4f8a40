import { findChoice } from '@/store/products/findChoice';
import type { Choice, Id } from '@/store/products/types';
import { ListPicker } from '@/ui/pickers/ListPicker';

import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';

interface Props {
  title?: string;
  field: FormField<Id>;
}

/** One of a longer list. */
export function PickerField({ title, field: { value, setValue, hasError, info } }: Props) {
  const choices = (info.values ?? []) as Choice[];
  return (
    <FieldBlock title={title}>
      <ListPicker
        title={info.placeholder}
        items={choices.map(({ id, name }) => ({ value: id, label: name }))}
        value={findChoice(choices, value)?.id}
        onChange={setValue}
        hasError={!!hasError}
      />
    </FieldBlock>
  );
}
