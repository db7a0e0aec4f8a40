import type { MailDeliveryInfo } from '@/store/ordersNew/orderTypes';

/** The days in which a parcel is expected. A month that both share is named once: "5-7 March". */
export function describeParcelDays({ date_from: from, date_to: to }: MailDeliveryInfo): string {
  if (!from || !to) return to ?? '';
  const [day, month] = from.split(' ');
  return `${month === to.split(' ')[1] ? day : from}-${to}`;
}
