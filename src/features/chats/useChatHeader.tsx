import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import type { ChatItem } from '@/store/chats/chatRecords';
import { TYPES } from '@/store/chats/chatTypes';
import { InlineLink } from '@/ui/buttons/InlineLink';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { Text } from '@/ui/texts/Text';
import { spaces } from '@/ui/theme/theme';

import { ChatHeaderActions } from './ChatHeaderActions';

const actions = <ChatHeaderActions />;

/** The chat's title over it; a dispute names its order, by which that can be opened. */
export function useChatHeader(chat?: ChatItem) {
  const { title } = useRouteParams<'Chat'>();
  const isDispute = chat?.type === TYPES.DISPUTE;
  const order = chat?.dispute?.order_id ?? chat?.orders?.[0];
  const disputeTitle = useMemo(() => <DisputeTitle orderID={order} />, [order]);
  useScreenHeader({
    title: isDispute ? disputeTitle : (chat?.title ?? title ?? ''),
    right: actions,
  });
}

function DisputeTitle({ orderID }: { orderID: ChatItem['id'] | undefined }) {
  const { navigate } = useAppNavigation();
  return (
    <View style={styles.title}>
      <Text centered bold numberOfLines={2}>
        {t('dispute.dispute_for_order_short')}{' '}
        {orderID != null && (
          <InlineLink
            onPress={() => navigate('Order', { orderUID: { id: orderID } })}
            testID="btn_dispute_order"
          >
            №{orderID}
          </InlineLink>
        )}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ title: { paddingHorizontal: spaces.s } });
