import { View } from 'react-native';

import { DropdownSelect } from '@/ui/fields/DropdownSelect';

import type { FieldProps } from './FieldProps';
import { FieldError } from './FieldText';

/** One of a few documents. */
export const DropdownField = ({ item, form, isLocked }: FieldProps) => (
  <View>
    <DropdownSelect
      placeholder={item.title ?? ''}
      items={item.dropdownVariants ?? []}
      selected={form.record[item.name]}
      onPress={(value) => form.set(value, item.name)}
      hasError={!!form.errors[item.name]}
      editable={!isLocked}
      testID={`select_requisites_${item.name}`}
    />
    <FieldError>{form.errors[item.name]}</FieldError>
  </View>
);
