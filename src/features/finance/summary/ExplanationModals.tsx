import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { rem } from '@/ui/theme/theme';
import { ModalKit } from '@/ui/windows/ModalKit';

import type { Explanation } from './describeEntry';

const TEXTS: Record<Explanation, [title: TextKey, text: TextKey]> = {
  WAITING_FOR_OUTPUT: ['finance.modal_waiting_for_output_title', 'finance.modal_waiting_for_output_desc'],
  SENT_MONEY: ['finance.modal_sent_money_title', 'finance.modal_sent_money_desc'],
  LOCKED_ACCOUNT: ['finance.modal_locked_account_title', 'finance.modal_locked_account_desc'],
  COST: ['finance.modal_cost_title', 'finance.modal_cost_desc'],
  OTHER_COST: ['finance.modal_charge_title', 'finance.modal_cost_desc'],
  FINE: ['finance.modal_fine_title', 'finance.modal_fine_desc'],
};

export const EXPLANATIONS = Object.keys(TEXTS) as Explanation[];

interface Props {
  isVisible: (id: string) => boolean;
  hide: (id: string) => void;
}

/** Why money waits, or is gone. */
export const ExplanationModals = ({ isVisible, hide }: Props) =>
  EXPLANATIONS.map((id) => (
    <ModalKit.Wrapper
      key={id}
      showClose
      uid={id}
      isVisible={isVisible}
      hide={hide}
      btns={[{ text: t('common.got_it'), color: 'green', onPress: hide }]}
      renderBody={() => (
        <ModalKit.TextAndTitle
          title={t(TEXTS[id][0])}
          text={t(TEXTS[id][1])}
          textLayout={id.endsWith('COST') ? { fontSize: rem(1), lineHeight: rem(1.4) } : undefined}
        />
      )}
    />
  ));
