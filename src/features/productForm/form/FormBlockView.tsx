import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import type { FormField } from '../fields/FormField';
import type { ShownBlock } from './findBlocks';

interface Props {
  block: ShownBlock;
  /** Of the whole form. */
  fields: Readonly<Record<string, FormField>>;
  faults: string[];
  onLayout: (event: LayoutChangeEvent) => void;
}

/** A block of the form, and below it what is still missing there. */
export const FormBlockView = ({ block: { group, Draw, keys }, fields, faults, onLayout }: Props) => (
  <View onLayout={onLayout} style={styles.block} testID={`block_${group.name}`}>
    <Draw group={group} {...Object.fromEntries(keys.map((key) => [key, fields[key]]))} />
    {faults.map((fault) => (
      <Text key={fault} kind="d2" color={colors.error} role="alert" style={styles.note}>
        {fault}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  block: { marginBottom: spaces.xl },
  note: { marginTop: spaces.s },
});
