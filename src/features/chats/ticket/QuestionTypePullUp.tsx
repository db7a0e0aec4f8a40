import { useWindowDimensions } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { MenuRow } from '@/ui/sections/MenuRow';
import { rem, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

/** What a question is about, as the support wants to know it. */
export const OTHER_QUESTION = 0;
const DELIVERY_QUESTION = 1;

const ROWS = [
  { type: DELIVERY_QUESTION, title: 'chat_support_ticket.type_select.btn_qv_delivery' },
  { type: OTHER_QUESTION, title: 'chat_support_ticket.type_select.btn_other' },
] as const;

const HEIGHT = rem(18);
/** The rows bring the distance from the edges themselves. */
const ACROSS = { marginHorizontal: -spaces.l };

/** A shop that leaves its deliveries to the marketplace says first whether it asks about one. */
export function QuestionTypePullUp({ inputText }: { inputText: string }) {
  const { push } = useAppNavigation();
  const { hideAll } = usePullUp();
  const { height } = useWindowDimensions();
  const ask = async (type: 0 | 1) => {
    await hideAll();
    push('SupportTicket', { text: inputText, type });
  };
  return (
    <PullUp.Component uid={PullUp.UID.CHAT_SUPPORT_QUESTION_TYPE} headerIndent={height - HEIGHT}>
      <PullUp.Page title={t('chat_support_ticket.type_select.title')}>
        {ROWS.map(({ type, title }, index) => (
          <MenuRow
            key={type}
            title={t(title)}
            isLast={index === ROWS.length - 1}
            layout={ACROSS}
            onPress={() => void ask(type)}
            testID={`btn_question_${type}`}
          />
        ))}
      </PullUp.Page>
    </PullUp.Component>
  );
}
