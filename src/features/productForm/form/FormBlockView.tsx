import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { ProductFieldGroup } from '@/store/products/types';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import type { FormBlock } from '../fields/block';
import type { FormField } from '../fields/FormField';

interface Props {
  group: ProductFieldGroup;
  block: FormBlock;
  /** Of the whole form. */
  fields: Readonly<Record<string, FormField>>;
  /** The fields whose faults the user has been told of. */
  told: readonly string[];
  onLayout: (event: LayoutChangeEvent) => void;
}

/** Nothing was typed or chosen there, in a list in any of its rows. */
function isEmpty(value: unknown): boolean {
  if (Array.isArray(value)) return value.every(isEmpty);
  if (typeof value !== 'object' || value === null) return !value;
  const { val, name, quantity } = value as Record<string, unknown>;
  return !val && !name && !quantity;
}

/** A block of the form, and below it what is still missing there. */
export function FormBlockView({ group, block, fields, told, onLayout }: Props) {
  const shown = [...block.keys, ...block.spareKeys].filter((key) => fields[key]);
  const faults = shown.filter((key) => fields[key].hasError && told.includes(key));
  // A label may be a question; the title of a block with one field never is.
  const nameOf = (key: string) => {
    const { placeholder = '' } = fields[key].info;
    const name = shown.length > 1 ? placeholder || group.title : group.title || placeholder;
    return (name ?? '').replace(/\*\s*$/, '');
  };
  const notes = [
    ['product_fields.fault_empty', faults.filter((key) => isEmpty(fields[key].value))],
    ['product_fields.fault_wrong', faults.filter((key) => !isEmpty(fields[key].value))],
  ] as const;
  return (
    <View onLayout={onLayout} style={styles.block} testID={`block_${group.name}`}>
      <block.Draw group={group} {...Object.fromEntries(shown.map((key) => [key, fields[key]]))} />
      {notes.map(
        ([text, keys]) =>
          keys.length > 0 && (
            <Text key={text} kind="d2" color={colors.error} role="alert" style={styles.note}>
              {t(text, { names: keys.map(nameOf).join(', ') })}
            </Text>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: spaces.xl },
  note: { marginTop: spaces.s },
});
