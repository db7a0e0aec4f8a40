import type { MeasureValue } from '@/store/products/types';
import { Input } from '@/ui/fields/Input';
import type { InputProps } from '@/ui/fields/Input/BaseInput';

import type { FormField } from '../FormField';

interface Props extends Omit<InputProps, 'value' | 'onChange'> {
  field: FormField<MeasureValue>;
}

/** The number of a value with a unit. */
export const MeasureInput = ({ field: { value, setValue, hasError, info }, layout, ...rest }: Props) => (
  <Input
    hideFocusedError
    title={info.placeholder}
    hasError={!!hasError}
    keyboardType="numeric"
    {...rest}
    value={value.val}
    onChange={(val) => setValue({ ...value, val })}
    layout={[{ flex: 1 }, layout]}
  />
);
