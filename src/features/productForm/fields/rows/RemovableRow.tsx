import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { IconButton } from '@/ui/buttons/IconButton';
import { sizes, spaces } from '@/ui/theme/theme';

interface Props {
  children: ReactNode;
  /** What the row says, for a screen reader. */
  name: string;
  onRemove?: () => void;
}

/** A row of a list that the user writes, with the way to drop it. */
export const RemovableRow = ({ children, name, onRemove }: Props) => (
  <View style={styles.row}>
    <View style={styles.field}>{children}</View>
    {onRemove && (
      <View style={styles.end}>
        <IconButton
          icon="delete-outline"
          label={`${t('common.delete')}: ${name}`}
          onPress={onRemove}
          testID="btn_row_remove"
        />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spaces.s },
  field: { flex: 1 },
  // As high as a field of one line, beside which it stands.
  end: { height: sizes.touch, justifyContent: 'center', paddingRight: spaces.s, marginTop: spaces.xs },
});
