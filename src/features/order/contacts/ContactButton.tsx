import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { usePullUp } from '@/ui/windows/PullUp';

import { statusButtons } from '../status/statusButtons';
import { ContactPullUp } from './ContactPullUp';
import { PEOPLE, type ContactMode } from './people';

interface Props {
  mode: ContactMode;
  orderUID: OrderUID;
}

/** Opens the ways to reach a person of the order, and brings their sheet with it. */
export function ContactButton({ mode, orderUID }: Props) {
  const { show } = usePullUp();
  return (
    <>
      <statusButtons.Contact onPress={() => show(PEOPLE[mode].uid)} testID={`btn_contact_${mode}`} />
      <ContactPullUp mode={mode} orderUID={orderUID} />
    </>
  );
}
