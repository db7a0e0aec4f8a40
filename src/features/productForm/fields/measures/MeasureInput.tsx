import type { MeasureValue } from '@/store/products/types';
import type { InputProps } from '@/ui/fields/Input/BaseInput';
import { NumberInput } from '@/ui/fields/Input/NumberInput';

import type { FormField } from '../FormField';

interface Props extends Omit<InputProps, 'value' | 'onChange'> {
  field: FormField<MeasureValue>;
}

/** The number of a value with a unit. */
export const MeasureInput = ({ field: { value, setValue, hasError, info }, layout, ...rest }: Props) => (
  <NumberInput
    hideFocusedError
    title={info.placeholder}
    hasError={!!hasError}
    {...rest}
    value={value.val}
    onChange={(val) => setValue({ ...value, val })}
    layout={[{ flex: 1 }, layout]}
  />
);
