import type { ChatItem } from '@/store/chats/chatRecords';
import { getChatItemFirstMessage_APIS } from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';
import { useChange } from '@/ui/time/useChange';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { ChatConversation } from '../chats/conversation/ChatConversation';
import { PromoPullUp } from '../order/money/PromoPullUp';
import { DisputeFirstMessage } from './DisputeFirstMessage';
import { DisputeNoticePullUp, NOTICES, type NoticeId } from './DisputeNoticePullUp';
import { getStatus, isOutcomeDelivery, STATUS } from './disputeState';
import { DisputeStatusBar } from './DisputeStatusBar';
import { useDisputeSteps } from './useDisputeSteps';

const REJECTED = '2';

/** The talk about a contested order. The screen follows the server's record: it changes nothing by itself. */
export function DisputeChat({ chat }: { chat: ChatItem }) {
  const { id, dispute, isArchive, isOnline } = chat;
  const { show } = usePullUp();
  const status = getStatus(dispute);
  const steps = useDisputeSteps(id, dispute);
  const first = useAppSelector((state) => getChatItemFirstMessage_APIS(state, id, isArchive));
  const order = Number(dispute?.order_id ?? chat.orders?.[0]) || undefined;

  // What the customer had said before the chat was opened is no news.
  const answer = isOnline ? String(dispute?.client_solved) : null;
  useChange(answer, (before) => {
    if (answer !== REJECTED || before === null) return;
    const isDelivery = isOutcomeDelivery(dispute?.outcomeInt);
    show(isDelivery ? PullUp.UID.DISPUTE_DELIVERY_DENIED : PullUp.UID.DISPUTE_DENIED);
  });

  return (
    <>
      <ChatConversation
        isDispute
        chat={chat}
        hideInput={status === STATUS.CLOSED}
        renderPrefix={() =>
          first?.type === 'dispute' && (
            <DisputeFirstMessage message={first} comment={dispute?.comment} status={status} steps={steps} />
          )
        }
        renderHeaderControl={() =>
          status !== STATUS.CLOSED && <DisputeStatusBar status={status} steps={steps} hasOrder={!!order} />
        }
      />
      {!!order && <PromoPullUp orderUID={{ id: order, type: '' }} />}
      {(Object.keys(NOTICES) as NoticeId[]).map((uid) => (
        <DisputeNoticePullUp key={uid} uid={uid} />
      ))}
    </>
  );
}
