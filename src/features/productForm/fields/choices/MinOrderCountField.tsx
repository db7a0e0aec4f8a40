import type { Id } from '@/store/products/types';
import { ListPicker } from '@/ui/pickers/ListPicker';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';

import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';
import { listOrderCounts } from './listOrderCounts';

interface Props {
  title?: string;
  field: FormField<Id>;
}

/** How many a customer has to take at least. */
export function MinOrderCountField({ title, field: { value, setValue, info } }: Props) {
  const { measure_string: unit, description } = info;
  const counts = listOrderCounts(info);
  if (counts.length === 0) return null;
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
