import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRouteParams } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import type { ChatItem } from '@/store/chats/chatRecords';
import { InlineLink } from '@/ui/buttons/InlineLink';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { Text } from '@/ui/texts/Text';
import { spaces } from '@/ui/theme/theme';

import { ChatHeaderActions } from './ChatHeaderActions';

/** The chat's title over it; a dispute names its order, by which that can be opened. */
export function useChatHeader(chat?: ChatItem) {
  const { title, mode, btn } = useRouteParams<'Chat'>();
  const isDispute = mode === 'dispute';
  const disputeTitle = useMemo(
    () => (
      <View style={styles.title}>
        <Text centered bold numberOfLines={2}>
          {t('dispute.dispute_for_order_short')}{' '}
          {btn && (
            <InlineLink onPress={btn.onPress} testID="btn_dispute_order">
              {btn.title}
            </InlineLink>
          )}
        </Text>
      </View>
    ),
    [btn],
  );
  useScreenHeader({
    title: isDispute ? disputeTitle : (chat?.title ?? title ?? ''),
    right: useMemo(() => <ChatHeaderActions headerMode={mode} />, [mode]),
  });
}

const styles = StyleSheet.create({ title: { paddingHorizontal: spaces.s } });
