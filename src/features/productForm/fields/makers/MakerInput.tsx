import { Input } from '@/ui/fields/Input';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';

import type { FormField } from '../FormField';

/** A name or an address of whoever made or brought the product. */
export const MakerInput = ({ field: { value, setValue, hasError, info } }: { field: FormField<string> }) => (
  <>
    <Input
      cleanSpecialSymbols
      hideFocusedError
      title={info.placeholder}
      value={value}
      onChange={setValue}
      hasError={!!hasError}
      testID={`input_${info.field}`}
    />
    {!!info.hint && (
      <Text kind="d2" color={colors.quietText}>
        {info.hint}
      </Text>
    )}
  </>
);
