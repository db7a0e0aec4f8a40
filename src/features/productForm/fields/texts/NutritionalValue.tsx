import { NumberInput } from '@/ui/fields/Input/NumberInput';

import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';

interface Props {
  title?: string;
  /** Energy, proteins, fats and carbohydrates. */
  fields: FormField<string>[];
}

/** What food consists of. */
export const NutritionalValue = ({ title, fields }: Props) => (
  <FieldBlock title={title}>
    {fields.map(({ value, setValue, hasError, info }, index) => (
      <NumberInput
        key={index}
        hideFocusedError
        title={info.placeholder}
        value={String(value ?? '')}
        onChange={setValue}
        hasError={!!hasError}
      />
    ))}
  </FieldBlock>
);
