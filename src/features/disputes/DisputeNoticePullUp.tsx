import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { PullUp } from '@/ui/windows/PullUp';
import type { SheetId } from '@/ui/windows/PullUp/sheetIds';
import { Text } from '@/ui/texts/Text';
import { spaces } from '@/ui/theme/theme';

interface Notice {
  title: TextKey;
  texts: TextKey[];
  button: TextKey;
}

/** What follows a decision of the shop, or of the customer. */
export const NOTICES = {
  DISPUTE_REPLACE: {
    title: 'dispute.modal_accept_cash',
    texts: ['dispute.modal_delivery_replace'],
    button: 'common.got_it',
  },
  DISPUTE_COMPL: {
    title: 'dispute.modal_accept_cash',
    texts: ['dispute.modal_delivery_compl'],
    button: 'common.got_it',
  },
  DISPUTE_ACCEPT_CASH: {
    title: 'dispute.modal_accept_cash',
    texts: ['dispute.modal_accept_cash_text'],
    button: 'common.got_it',
  },
  DISPUTE_AFTER_REFUSE: {
    title: 'dispute.modal_after_refuse',
    texts: ['dispute.modal_after_refuse_text', 'dispute.modal_after_refuse_text_2'],
    button: 'common.got_it',
  },
  DISPUTE_DELIVERY_DENIED: {
    title: 'dispute.modal_delivery_denied',
    texts: ['dispute.modal_delivery_denied_text', 'dispute.modal_delivery_denied_text_2'],
    button: 'dispute.modal_back_to_chat',
  },
  DISPUTE_DENIED: {
    title: 'dispute.modal_denied',
    texts: ['dispute.modal_denied_text'],
    button: 'dispute.modal_back_to_chat',
  },
} satisfies Partial<Record<SheetId, Notice>>;

export type NoticeId = keyof typeof NOTICES;

const ACROSS = { left: spaces.l, right: spaces.l };

export function DisputeNoticePullUp({ uid }: { uid: NoticeId }) {
  const { title, texts, button }: Notice = NOTICES[uid];
  return (
    <PullUp.Component
      fillAll
      isFilled
      uid={uid}
      submitTitle={t(button)}
      submitBtnLayout={ACROSS}
      submitTestID="btn_dispute_notice"
      onSubmit={(hide) => void hide()}
    >
      <PullUp.Page title={t(title)}>
        {texts.map((text) => (
          <Text key={text}>{t(text)}</Text>
        ))}
      </PullUp.Page>
    </PullUp.Component>
  );
}
