import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';

import { ButtonKit } from '../buttons/ButtonKit';
import { NoSignal } from '../pictures/NoSignal';
import { Text } from '../texts/Text';
import { colors, rem, spaces } from '../theme/theme';

interface Props {
  /** What the server has said. */
  reason?: string;
  onRetry: () => void;
  /** Other ways on, below the retry. */
  children?: ReactNode;
}

/** In place of a screen that could not be loaded. */
export function FailedScreen({ reason, onRetry, children }: Props) {
  return (
    <View style={styles.page}>
      <NoSignal width={rem(9)} />
      <Text centered color={colors.quietText}>
        {reason || t('common.was_error_chat_support')}
      </Text>
      <ButtonKit.Submit title={t('net.retry')} onPress={onRetry} testID="btn_load_retry" />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spaces.l, padding: spaces.xl },
});
