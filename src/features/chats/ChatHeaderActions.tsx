import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { didSucceed } from '@/core/request/envelope';
import { tellFailure } from '@/core/request/tellFailure';
import { t } from '@/core/texts/i18n';
import { dialogs, type DialogButton } from '@/platform/dialogs';
import * as callActions from '@/store/callReason/callActions';
import { CHATS_APIS_chatArchive, CHATS_APIS_chatExtract, fetchChatReport } from '@/store/chats/chatActions';
import type { ChatItem } from '@/store/chats/chatRecords';
import { TYPES } from '@/store/chats/chatTypes';
import {
  getChatItem_APIS,
  isArchiveActionFetching,
  isChatFetching_APIS,
  isChatReportFetching,
  isChatsListFetching_APIS,
} from '@/store/chats/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { getOrder, isOrderFetching } from '@/store/ordersNew/selectors';
import { useRequest } from '@/store/useRequest';
import { Touchable } from '@/ui/buttons/Touchable';
import { Spinner } from '@/ui/states/Spinner';
import { colors, rem, sizes } from '@/ui/theme/theme';
import { showActionSheet } from '@/ui/windows/showActionSheet';

import { findChatAction } from './chatRules';

/** With the support and the bot there is nothing to be done. */
const WITH_ACTIONS: string[] = [TYPES.CLIENT, TYPES.ORDER, TYPES.DISPUTE, TYPES.ARCHIVED];
const REASONS = { 1: 'chats.report_reason_1', 2: 'chats.report_reason_2' } as const;

/** What else can be done about a chat with a customer. */
export function ChatHeaderActions() {
  const { id = 0, isArchive } = useRouteParams<'Chat'>();
  const chat = useAppSelector((state) => getChatItem_APIS(state, id, isArchive));
  return chat && WITH_ACTIONS.includes(chat.type) ? <Actions chat={chat} /> : null;
}

function Actions({ chat }: { chat: ChatItem }) {
  const { push } = useAppNavigation();
  const dispatch = useAppDispatch();
  const send = useRequest();
  // The conversation tells by itself why the archive refused a chat.
  const sendQuietly = useRequest({ isQuiet: true });
  const order = useAppSelector((state) => getOrder(state, { id: chat.orders?.[0] ?? 0 }));
  const isOrderComing = useAppSelector(isOrderFetching);
  const isMoving = useAppSelector(isArchiveActionFetching);
  const isReporting = useAppSelector(isChatReportFetching);
  const isReading = useAppSelector((state) => isChatFetching_APIS(state) || isChatsListFetching_APIS(state));
  const action = findChatAction(chat, order, isOrderComing);

  const report = async (reason: number) => {
    if (didSucceed(await send(fetchChatReport(chat.id, reason)))) dialogs.alert(t('chats.report_success'));
  };
  const call = async ({ id }: OrderRecord) => {
    const { error } = await dispatch(callActions.call('sender', { id }));
    if (error) tellFailure();
  };

  const cancel: DialogButton = { text: t('common.cancel'), style: 'cancel' };
  const complain: DialogButton = {
    text: t('chats.report'),
    onPress: () =>
      showActionSheet([
        ...Object.entries(REASONS).map(([reason, text]) => ({
          text: t(text),
          onPress: () => void report(Number(reason)),
        })),
        cancel,
      ]),
  };
  const actions = {
    help: { text: t('chats.help'), onPress: () => push('FaqChats') },
    call: { text: t('order.call_up'), onPress: () => order && void call(order) },
    restore: {
      text: t('chats.unarchive_action'),
      onPress: () => void sendQuietly(CHATS_APIS_chatExtract(chat.id)),
    },
    archive: {
      text: t('chats.archive_action'),
      onPress: () => void sendQuietly(CHATS_APIS_chatArchive(chat.id)),
    },
  };
  return (
    <ChatHeaderActionsButton
      isFetching={isOrderComing || isMoving || isReporting || isReading}
      onPress={() => showActionSheet([...(action ? [actions[action]] : []), complain, cancel])}
    />
  );
}

interface ButtonProps {
  isFetching: boolean;
  onPress: () => void;
}

const ChatHeaderActionsButton = ({ isFetching, onPress }: ButtonProps) =>
  isFetching ? (
    <View style={styles.button}>
      <Spinner />
    </View>
  ) : (
    <Touchable
      aria-label={t('common.details')}
      feedback="fade"
      onPress={onPress}
      style={styles.button}
      testID="btn_chat_actions"
    >
      <MaterialIcons name="more-horiz" size={rem(1.5)} color={colors.label} />
    </Touchable>
  );

const styles = StyleSheet.create({
  button: { width: sizes.touch, height: sizes.touch, alignItems: 'center', justifyContent: 'center' },
});
