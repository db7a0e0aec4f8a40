import { useState } from 'react';
import { View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Input } from '@/ui/fields/Input';
import { Suggestions } from '@/ui/fields/Suggestions';

import type { FieldProps } from './FieldProps';
import { FieldError } from './FieldText';

const MOST_SHOWN = 3;

/** A Russian bank is picked from the suggestions: its number comes with it. */
export function RuBankField({ item, form, isLocked }: FieldProps) {
  const value = String(form.record.bank ?? '');
  const text = form.typedBank ?? value;
  const [isFocused, setFocused] = useState(false);

  const { mode, items } = form.suggestions;
  // What was typed and not picked is no bank yet, and the account still has the former one.
  const error = form.errors.bank || (text !== value && !isFocused ? t('reg.card_error_desc') : undefined);
  return (
    <View>
      <Input
        title={item.title}
        value={text}
        onChange={(typed) => {
          form.setTypedBank(typed);
          form.suggest(typed, 'bank');
        }}
        autoCorrect={false}
        onStart={() => setFocused(true)}
        onEnd={() => setFocused(false)}
        hasError={!!error}
        editable={!isLocked}
        testID="input_requisites_bank"
      />
      <FieldError>{error}</FieldError>
      <Suggestions
        testID="requisites_suggestion"
        items={mode === 'bank' ? items.slice(0, MOST_SHOWN).map((bank) => ({ title: bank.value })) : []}
        onPress={(index) => {
          form.setTypedBank(undefined);
          form.applySuggestion(index);
        }}
      />
    </View>
  );
}
