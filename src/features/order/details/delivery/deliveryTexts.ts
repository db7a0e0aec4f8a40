import type { MailDeliveryInfo } from '@/store/ordersNew/orderTypes';

const capitalise = (text: string) =>
  text
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

/** "5 March (today)" as its date and its mark, "Today". */
export function splitDay(day: string) {
  const [date, mark = ''] = day.split('(');
  return { date: date.trim(), mark: capitalise(mark.replace(')', '').trim()) };
}

/** The days in which a parcel is expected. A month that both share is named once: "5-7 March". */
export function describeDays({ date_from: from, date_to: to }: MailDeliveryInfo): string {
  if (!from || !to) return to ?? '';
  const [day, month] = from.split(' ');
  return `${month === to.split(' ')[1] ? day : from}-${to}`;
}
