import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Input } from '@/ui/fields/Input';
import { rem } from '@/ui/theme/theme';

import type { RequisitesField } from '../tables/RequisitesTable';
import { CollapsibleSubHint } from './CollapsibleSubHint';
import { FieldError, FieldHint } from './FieldText';
import { cleanTyped, typingOf } from './typingOf';

interface Props {
  item: RequisitesField;
  value: string;
  /** Takes the text and the field's name: one function serves a whole form. */
  onChange: (text: string, name: string) => void;
  error?: string;
  isLocked?: boolean;
}

/** A field of one text, as its table describes it. Typing into another one doesn't draw it again. */
export const TypedField = memo(function TypedField({ item, value, onChange, error, isLocked }: Props) {
  const { name, title, subHint, subhintCollapsed, multiline, disabled, minValue = '' } = item;
  return (
    <View>
      <Input
        {...typingOf(item)}
        // Nobody can scroll in a closed field: it shows all of its text.
        {...(isLocked && { multiline: true, autoGrow: true })}
        title={title}
        value={value || minValue}
        // The beginning alone is no value.
        onChange={(text) => onChange(text === minValue ? '' : cleanTyped(text, name), name)}
        hasError={!!error}
        editable={!isLocked}
        inputLayout={multiline && styles.area}
        testID={disabled ? undefined : `input_requisites_${name}`}
      />
      {!error && !!subHint && subhintCollapsed && <CollapsibleSubHint text={subHint} />}
      {!error && !subhintCollapsed && <FieldHint>{subHint}</FieldHint>}
      <FieldError>{error}</FieldError>
    </View>
  );
});

const styles = StyleSheet.create({ area: { minHeight: rem(3), maxHeight: rem(11) } });
