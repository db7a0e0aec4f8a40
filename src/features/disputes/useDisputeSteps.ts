import { useState } from 'react';

import { didSucceed } from '@/core/request/envelope';
import { tellFailure } from '@/core/request/tellFailure';
import type { RequestAction } from '@/core/store/types';
import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { dialogs } from '@/platform/dialogs';
import { awaitNews, renewOpenChat } from '@/store/chats/chatActions';
import type { ChatID, DisputeRecord } from '@/store/chats/chatRecords';
import { getChatDispute_APIS } from '@/store/chats/selectors';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useRequest } from '@/store/useRequest';
import { useIsOpen } from '@/ui/screens/useIsOpen';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import type { SheetId } from '@/ui/windows/PullUp/sheetIds';

import { accept, delivered, refuse, solved } from './disputeActions';
import { getStatus, type DisputeStatus } from './disputeState';
import { findNotice } from './findNotice';

interface Question {
  title?: TextKey;
  text: TextKey;
  no: TextKey;
  yes: TextKey;
}

const QUESTIONS = {
  accept: { text: 'dispute.modal_accept', no: 'dispute.modal_return', yes: 'dispute.modal_accept_btn' },
  refuse: { text: 'dispute.modal_refuse', no: 'dispute.modal_refuse_btn', yes: 'dispute.modal_accept_btn' },
  solve: {
    title: 'dispute.modal_attention',
    text: 'dispute.modal_attention_desc',
    no: 'dispute.modal_no_solved',
    yes: 'dispute.modal_yes_solved',
  },
  deliver: {
    title: 'dispute.modal_attention',
    text: 'dispute.modal_attention_desc',
    no: 'dispute.modal_no_delivered',
    yes: 'dispute.modal_yes_delivered',
  },
} satisfies Record<string, Question>;

const ask = ({ title, text, no, yes }: Question, onYes: () => void) =>
  dialogs.alert(title && t(title).trim(), t(text), [
    { text: t(no), style: 'cancel' },
    { text: t(yes), onPress: onYes },
  ]);

const readStatus =
  (chatID: ChatID): AppThunk<DisputeStatus> =>
  (_dispatch, getState) =>
    getStatus(getChatDispute_APIS(getState(), chatID));

/** What moves a dispute on. Each step asks first, and counts as taken once the server has said so. */
export function useDisputeSteps(chatID: ChatID, dispute: DisputeRecord | null | undefined) {
  const dispatch = useAppDispatch();
  const { show } = usePullUp();
  const send = useRequest({
    isOpen: useIsOpen(),
    // A step whose answer was lost may have been taken all the same: then the next one stands there.
    async tell(reason) {
      const before = getStatus(dispute);
      if (!reason) await dispatch(renewOpenChat(chatID));
      if (reason || dispatch(readStatus(chatID)) === before) tellFailure(reason);
    },
  });
  const [isSending, setSending] = useState(false);

  const take = async (step: RequestAction, notice?: SheetId) => {
    const catchUp = dispatch(awaitNews(chatID, 'dispute'));
    setSending(true);
    const outcome = await send(step);
    setSending(false);
    // Also after a refusal: a colleague may have been quicker.
    catchUp();
    if (didSucceed(outcome) && notice) show(notice);
  };
  // A chat without a record offers no step.
  const order = dispute?.order_id ?? '';
  return {
    isSending,
    accept: () => ask(QUESTIONS.accept, () => void take(accept(order), findNotice(dispute ?? {}))),
    refuse: () => ask(QUESTIONS.refuse, () => void take(refuse(order), PullUp.UID.DISPUTE_AFTER_REFUSE)),
    solve: () => ask(QUESTIONS.solve, () => void take(solved(order))),
    deliver: () => ask(QUESTIONS.deliver, () => void take(delivered(order))),
  };
}

export type DisputeSteps = ReturnType<typeof useDisputeSteps>;
