import { t } from '@/core/texts/i18n';
import type { QvDeliveryInfo } from '@/store/ordersNew/orderTypes';
import { WheelPicker } from '@/ui/pickers/WheelPicker';

type Interval = NonNullable<QvDeliveryInfo['deliveryIntervals']>[number];

const name = ({ from, to }: Interval) => `${from} - ${to}`;

/**
 * The interval that was chosen by its name, else the first one; nothing when there are none. A name holds also when
 * the order comes back without the intervals that have gone by.
 */
export const findInterval = (intervals: Interval[] = [], chosen?: string): Interval | undefined =>
  intervals.find((interval) => name(interval) === chosen) ?? intervals[0];

interface Props {
  intervals?: Interval[];
  chosen?: string;
  onChange: (chosen: string) => void;
}

/** When the marketplace's courier comes to the shop. */
export function CourierTimePicker({ intervals = [], chosen, onChange }: Props) {
  const interval = findInterval(intervals, chosen);
  if (!interval) return null;
  return (
    <WheelPicker
      title={t('order.qv_delivery.courier_time')}
      items={intervals.map((item) => ({ value: name(item), label: name(item) }))}
      value={name(interval)}
      onChange={onChange}
      testID="courier_time"
    />
  );
}
