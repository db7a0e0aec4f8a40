import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { dialogs } from '@/platform/dialogs';
import { tellEnding } from '@/store/changes/changeActions';
import { useSending } from '@/store/changes/useSending';
import { awaitNews } from '@/store/chats/chatActions';
import type { ChatID, DisputeRecord } from '@/store/chats/chatRecords';
import { getChatDispute_APIS } from '@/store/chats/selectors';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useIsOpen } from '@/ui/screens/useIsOpen';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import type { SheetId } from '@/ui/windows/PullUp/sheetIds';

import { getStatus, type DisputeStatus } from './disputeState';
import { disputeStep } from './disputeStep';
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
  const { isBusy, send } = useSending(disputeStep, { about: chatID, isOpen: useIsOpen() });

  const take = async (step: keyof typeof QUESTIONS, notice?: SheetId) => {
    // A colleague has decided while it was asked: a second decision could take back the first.
    if (dispatch(readStatus(chatID)) !== getStatus(dispute)) {
      tellEnding({ status: 'notDone' });
      return;
    }
    const catchUp = dispatch(awaitNews(chatID, 'dispute'));
    // A chat without a record offers no step.
    const ending = await send({ chatID, orderID: dispute?.order_id ?? '', step });
    // Also after a refusal: a colleague may have been quicker.
    catchUp();
    if (ending) tellEnding(ending);
    if (ending?.status === 'done' && notice) show(notice);
  };
  const offer = (step: keyof typeof QUESTIONS, notice?: SheetId) =>
    ask(QUESTIONS[step], () => void take(step, notice));
  return {
    isSending: isBusy,
    accept: () => offer('accept', findNotice(dispute ?? {})),
    refuse: () => offer('refuse', PullUp.UID.DISPUTE_AFTER_REFUSE),
    solve: () => offer('solve'),
    deliver: () => offer('deliver'),
  };
}

export type DisputeSteps = ReturnType<typeof useDisputeSteps>;
