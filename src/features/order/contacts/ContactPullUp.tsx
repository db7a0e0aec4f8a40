import type { MessageTemplate } from '@/store/ordersNew/orderRequests';
import { useState } from 'react';

import { t } from '@/core/texts/i18n';
import type { TextNameIn } from '@/core/texts/TextKey';
import { nowInSeconds } from '@/core/time/nowInSeconds';
import { didSucceed } from '@/core/request/envelope';
import { dialogs } from '@/platform/dialogs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchOrderSmsList, sendOrderSms, setOrderSmsDelay } from '@/store/ordersNew/contactActions';
import { FAKE_ORDER_TYPE } from '@/store/ordersNew/orderConstants';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { useLoading } from '@/store/useLoading';
import { useRequest } from '@/store/useRequest';
import { getOrder } from '@/store/ordersNew/selectors';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { screen } from '@/ui/theme/theme';

import { useChange } from '@/ui/time/useChange';
import { ContactPullUpBody } from './ContactPullUpBody';
import { PEOPLE, type ContactMode, type PersonName } from './people';
import { SmsBtnsRow } from './SmsBtnsRow';
import { useSmsDelay } from './useSmsDelay';

interface Props {
  mode: ContactMode;
  orderUID: OrderUID;
}

const NO_TEMPLATES: MessageTemplate[] = [];

/** The ways to reach a person of the order: a chat, a call, or a message of the marketplace's. */
export function ContactPullUp({ mode, orderUID }: Props) {
  const { uid, nameOf, isPhoneFetching } = PEOPLE[mode];
  const name = nameOf(useAppSelector((state) => !!getOrder(state, orderUID)?.receiverIsCustomer));
  const isPhoneLoading = useAppSelector(isPhoneFetching);
  const isVisible = usePullUp().isVisible(uid);
  const { answer } = useLoading(fetchOrderSmsList(orderUID, PEOPLE[mode].contactType), {
    when: isVisible,
    isOnce: true,
  });
  const templates = answer?.templates ?? NO_TEMPLATES;
  const delay = useSmsDelay(orderUID, mode === 'customer');
  const [previewed, preview] = useState(-1);
  const { isSending, send } = useSms(mode, orderUID, name);
  const template = templates[previewed];

  useChange(isVisible, () => preview(-1));

  const select = (index: number) => {
    if (orderUID.type === FAKE_ORDER_TYPE || (mode === 'customer' && isPhoneLoading)) return;
    preview(index);
  };
  const submit = async () => {
    if (await send(template)) preview(-1);
  };

  return (
    <PullUp.Component
      uid={uid}
      headerIndent={screen.height / (template ? 2 : 3)}
      renderBtns={() =>
        template && (
          <SmsBtnsRow isSending={isSending} onCancel={() => preview(-1)} onSend={() => void submit()} />
        )
      }
    >
      <ContactPullUpBody
        mode={mode}
        orderUID={orderUID}
        title={t(`order.${template ? 'sms_modal' : 'contact_modal'}.title_${name}`)}
        isLoading={isPhoneLoading}
        templates={templates}
        template={template}
        delay={delay}
        onSmsSelect={select}
      />
    </PullUp.Component>
  );
}

/** Sends a message and tells how that went, also when the sheet or the order has been left meanwhile. */
function useSms(mode: ContactMode, orderUID: OrderUID, name: PersonName) {
  const dispatch = useAppDispatch();
  const text = (key: TextNameIn<'order.send_sms_alert'>) => t(`order.send_sms_alert.${key}`);
  const request = useRequest({
    tell: () => dialogs.alert(text('error_title'), text('error_desc'), [{ text: text('error_btn') }]),
  });
  const [isSending, setSending] = useState(false);

  const send = async ({ id, template }: MessageTemplate) => {
    setSending(true);
    const isSent = didSucceed(await request(sendOrderSms(orderUID, id, PEOPLE[mode].contactType)));
    setSending(false);
    if (isSent) {
      dispatch(setOrderSmsDelay(orderUID, nowInSeconds()));
      dialogs.alert(text(`success_title_${name}`), template, [{ text: text('success_btn') }]);
    }
    return isSent;
  };
  return { isSending, send };
}
