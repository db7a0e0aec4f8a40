import { t } from '@/core/texts/i18n';
import type { TextNameIn } from '@/core/texts/TextKey';
import { ORDER_STATUS, PAYMENT_STATUS } from '@/store/merch/merchConstants';

const statusText = (key: TextNameIn<'profile.order_merch.order_status'>) =>
  t(`profile.order_merch.order_status.${key}`);

export const ORDER_STATUS_TEXT: Record<number, string> = {
  [ORDER_STATUS.NEW]: statusText('created_text'),
  [ORDER_STATUS.ACCEPTED]: statusText('accepted_text'),
  [ORDER_STATUS.READY]: statusText('ready_text'),
  [ORDER_STATUS.DELIVERY]: statusText('sent_text'),
  [ORDER_STATUS.COMPLETED]: statusText('finished_text'),
  [ORDER_STATUS.CANCELED]: statusText('canceled_text'),
  [ORDER_STATUS.RETURN]: statusText('back_text'),
};

const paymentText = (key: TextNameIn<'profile.order_merch.payment_status'>) =>
  t(`profile.order_merch.payment_status.${key}`);

export const PAYMENT_STATUS_TEXT: Record<number, string> = {
  [PAYMENT_STATUS.WITHOUT_PAYMENT]: paymentText('wait_text'),
  [PAYMENT_STATUS.AWAITING_PAYMENT]: paymentText('wait_text'),
  [PAYMENT_STATUS.PAID]: paymentText('paid_text'),
  [PAYMENT_STATUS.NOT_PAID]: paymentText('failed_text'),
  [PAYMENT_STATUS.REFUNDED]: paymentText('refund_text'),
};
