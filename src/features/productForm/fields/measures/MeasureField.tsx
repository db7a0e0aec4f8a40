import { findChoice } from '@/store/products/findChoice';
import type { MeasureValue } from '@/store/products/types';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';

import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';
import { MeasureInput } from './MeasureInput';
import { MeasureRow } from './MeasureRow';
import { UnitPicker } from './UnitPicker';

interface Props {
  title?: string;
  field: FormField<MeasureValue>;
  /** What the value means. */
  hint?: string;
}

/** A number with its unit, which also labels it. */
export function MeasureField({ title, field, hint }: Props) {
  const { value, setValue, hasError, info } = field;
  const units = info.measure ?? [];
  return (
    <FieldBlock title={title}>
      <MeasureRow>
        <MeasureInput field={field} title={findChoice(units, value.measure)?.placeholder} />
        {units.length > 1 && (
          <UnitPicker
            units={units}
            value={value.measure}
            onChange={(measure) => setValue({ ...value, measure })}
            hasError={!!hasError}
          />
        )}
      </MeasureRow>
      {!!hint && (
        <Text kind="d2" color={colors.quietText}>
          {hint}
        </Text>
      )}
    </FieldBlock>
  );
}
