import type { Callee } from '@/store/callReason/callActions';
import { CONTACT_TYPE, type ContactType } from '@/store/ordersNew/contactActions';
import { isOrderPhoneCustomerFetching, isOrderPhoneReceiverFetching } from '@/store/ordersNew/selectors';
import type { RootState } from '@/store/types';
import { PullUp } from '@/ui/windows/PullUp';
import type { SheetId } from '@/ui/windows/PullUp/sheetIds';

export type ContactMode = 'customer' | 'receiver';

export type PersonName = 'client' | 'sender' | 'recipient';

interface Person {
  uid: SheetId;
  contactType: ContactType;
  callee: Callee;
  isPhoneFetching: (state: RootState) => boolean;
  /** How the texts call the person: the customer is the client when nobody else receives the order. */
  nameOf: (receiverIsCustomer: boolean) => PersonName;
}

/** In what the sheets of the two people of an order differ. */
export const PEOPLE: Record<ContactMode, Person> = {
  customer: {
    uid: PullUp.UID.ORDER_CONTACT_CUSTOMER,
    contactType: CONTACT_TYPE.CUSTOMER,
    callee: 'sender',
    isPhoneFetching: isOrderPhoneCustomerFetching,
    nameOf: (receiverIsCustomer) => (receiverIsCustomer ? 'client' : 'sender'),
  },
  receiver: {
    uid: PullUp.UID.ORDER_CONTACT_RECEIVER,
    contactType: CONTACT_TYPE.RECIPIENT,
    callee: 'receiver',
    isPhoneFetching: isOrderPhoneReceiverFetching,
    nameOf: () => 'recipient',
  },
};
