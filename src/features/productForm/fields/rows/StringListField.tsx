import { Input } from '@/ui/fields/Input';

import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';
import { AddButton } from './AddButton';
import { RemovableRow } from './RemovableRow';
import { without, withRow } from './editRows';

interface Props {
  title?: string;
  field: FormField<string[]>;
  /** What the button for one more text says. */
  addTitle: string;
}

/** Any number of short texts. */
export const StringListField = ({ title, field: { value: rows, setValue, info }, addTitle }: Props) => (
  <FieldBlock title={title}>
    {rows.map((row, index) => (
      <RemovableRow
        key={index}
        name={row}
        onRemove={rows.length > 1 ? () => setValue(without(rows, index)) : undefined}
      >
        <Input
          title={info.placeholder}
          value={row}
          onChange={(text) => setValue(withRow(rows, index, text))}
        />
      </RemovableRow>
    ))}
    <AddButton title={addTitle} onPress={() => setValue([...rows, ''])} testID={`btn_add_${info.field}`} />
  </FieldBlock>
);
