import { Input } from '@/ui/fields/Input';
import { NumberInput } from '@/ui/fields/Input/NumberInput';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';

import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';

interface Props {
  title?: string;
  field: FormField<string>;
  /** In place of the label that the server gives. */
  label?: string;
  isNumeric?: boolean;
}

/** One line of text, or a number. */
export const TextField = ({ title, field, label, isNumeric }: Props) => {
  const Line = isNumeric ? NumberInput : Input;
  return (
    <FieldBlock title={title}>
      <Line
        hideFocusedError
        title={label ?? field.info.placeholder}
        value={String(field.value ?? '')}
        onChange={field.setValue}
        hasError={!!field.hasError}
      />
      {!!field.info.hint && (
        <Text kind="d2" color={colors.quietText}>
          {field.info.hint}
        </Text>
      )}
    </FieldBlock>
  );
};
