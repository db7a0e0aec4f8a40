import { View } from 'react-native';

import { PhoneInput } from '@/ui/fields/Input/PhoneInput';

import type { FieldProps } from './FieldProps';
import { FieldError } from './FieldText';

/** A Brazilian phone number, which begins with the country's code. */
export const BrPhoneField = ({ item: { name, title, minValue }, form, isLocked }: FieldProps) => (
  <View>
    <PhoneInput
      title={title}
      value={String(form.record[name] || minValue)}
      minValue={minValue}
      onChange={(text) => {
        const digits = text.replace(/\D/g, '');
        // The country's code alone is no number.
        form.set(digits === minValue ? '' : digits, name);
      }}
      hasError={!!form.errors[name]}
      editable={!isLocked}
      testID={`input_requisites_${name}`}
    />
    <FieldError>{form.errors[name]}</FieldError>
  </View>
);
