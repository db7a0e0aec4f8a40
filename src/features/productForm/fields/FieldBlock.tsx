import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { IconButton } from '@/ui/buttons/IconButton';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';
import { usePullUp } from '@/ui/windows/PullUp';

interface Props {
  title?: string;
  /** Explains the fields, under the title. */
  text?: ReactNode;
  /** The id of the sheet that tells more. */
  help?: string;
  children?: ReactNode;
}

/** The frame of a block's fields: what they are about, and the fields in a column. */
export const FieldBlock = ({ title, text, help, children }: Props) => (
  <View style={styles.block}>
    {!!title && (
      <View style={styles.head}>
        <Text bold role="heading" style={styles.title}>
          {title}
        </Text>
        {help && <HelpButton sheet={help} title={title} />}
      </View>
    )}
    {!!text && (
      <Text kind="d2" color={colors.quietText}>
        {text}
      </Text>
    )}
    {children}
  </View>
);

/** Opens the sheet in which the server explains a field. */
export function HelpButton({ sheet, title }: { sheet: string; title: string }) {
  const { show } = usePullUp();
  return (
    <IconButton
      icon="info-outline"
      label={`${title}: ${t('faq.help')}`}
      onPress={() => show(sheet)}
      testID={`btn_help_${sheet}`}
    />
  );
}

const styles = StyleSheet.create({
  block: { gap: spaces.s },
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1 },
});
