import { useState } from 'react';

import type { MeasureValue } from '@/store/products/types';

import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';
import { MeasureInput } from './MeasureInput';
import { MeasureRow } from './MeasureRow';
import { UnitPicker } from './UnitPicker';

interface Props {
  title?: string;
  width: FormField<MeasureValue>;
  height: FormField<MeasureValue>;
}

const isBlank = ({ value }: FormField<MeasureValue>) => !value.val?.trim();

/** How wide and how high, in one unit. One without the other says nothing. */
export function DimensionsField({ title, width, height }: Props) {
  const [isFocused, setFocused] = useState(false);
  const isHalf = isBlank(width) !== isBlank(height);
  const isWrong = (field: FormField<MeasureValue>) =>
    !isFocused && (!!field.hasError || (isHalf && isBlank(field)));
  return (
    <FieldBlock title={title}>
      <MeasureRow>
        {[width, height].map((field, index) => (
          <MeasureInput
            key={index}
            field={field}
            hasError={isWrong(field)}
            onStart={() => setFocused(true)}
            onEnd={() => setFocused(false)}
          />
        ))}
        <UnitPicker
          units={width.info.measure}
          value={width.value.measure}
          onChange={(measure) => {
            height.setValue({ ...height.value, measure });
            width.setValue({ ...width.value, measure });
          }}
        />
      </MeasureRow>
    </FieldBlock>
  );
}
