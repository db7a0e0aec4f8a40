import { isPossiblePhone } from '@/core/texts/readPhone';
import { belAreaItems } from '@/store/merch/belAddressOptions';
import { DELIVERY_TYPE } from '@/store/merch/merchConstants';
import type { BelAddress, CdekDepartment, MerchFormItem, OrderForm } from '@/store/merch/types';

const { COURIER_INTER, COURIER_OUT, CDEK_HOUSE, CDEK_PVZ } = DELIVERY_TYPE;

export const POSTAL_CODE_LENGTH = 6;
const SHORTEST_ADDRESS = 8;
const SHORTEST_LANDMARK = 5;
const TO_THE_DOOR: number[] = [COURIER_INTER, COURIER_OUT, CDEK_HOUSE];
const NEEDED = ['region', 'settlement_type', 'settlement', 'street_type', 'street', 'house'] as const;

export const [CAPITAL] = belAreaItems;

/** Something is chosen, and no more of anything than there is. */
export const canOrder = (items: MerchFormItem[]) => items.length > 0 && !items.some((item) => item.isTooMuch);

/** Whether an address says enough for the marketplace to look it up. */
export const canLookUp = (address: string) => address.length >= SHORTEST_ADDRESS;

export const isPostalCodeShort = (code: string) => code.length < POSTAL_CODE_LENGTH;

/** Whether the Belarusian post would find the address. The capital has no districts. */
export const isBelAddressComplete = (address: Partial<BelAddress>) =>
  !isPostalCodeShort(address.postal_code ?? '') &&
  (address.region === CAPITAL.value || !!address.area_with_type) &&
  NEEDED.every((part) => address[part]);

/** Whether the parcel finds whoever takes it. */
export const isRecipientComplete = ({ recipient_name: name, recipient_phone: phone }: OrderForm) =>
  !!name && isPossiblePhone(phone);

export const needsLandmark = (deliveryType: number) => TO_THE_DOOR.includes(deliveryType);

/** Whether the way of delivery knows its landmark or its pick-up office. */
export const isWayComplete = (deliveryType: number, landmark: string, office: Partial<CdekDepartment>) =>
  needsLandmark(deliveryType)
    ? landmark.trim().length >= SHORTEST_LANDMARK
    : deliveryType !== CDEK_PVZ || !!office.department_code;
