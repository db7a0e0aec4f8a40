import type { Id } from '@/store/products/types';
import { ListPicker } from '@/ui/pickers/ListPicker';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';

import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';

interface Props {
  title?: string;
  field: FormField<Id>;
}

/** How many a customer has to take at least. */
export function MinOrderCountField({ title, field: { value, setValue, info } }: Props) {
  const { min_value: least, max_value: most, measure_string: unit, description } = info;
  const [from, to] = [Number(least) || 0, Number(most) || 0];
  if (!from || !to) return null;
  const counts = Array.from({ length: Math.max(0, to - from + 1) }, (_, index) => from + index);
  return (
    <FieldBlock title={title}>
      <ListPicker
        items={counts.map((count) => ({ value: count, label: [count, unit].filter(Boolean).join(' ') }))}
        value={Number(value)}
        onChange={(count) => setValue(String(count))}
      />
      {!!description && (
        <Text kind="d2" color={colors.quietText}>
          {description}
        </Text>
      )}
    </FieldBlock>
  );
}
