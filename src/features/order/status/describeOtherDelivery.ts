import type { TextKey } from '@/core/texts/TextKey';
import {
  CDEK_STATUS,
  QV_DELIVERY_COURIER_SEARCH_STATUS,
  QV_DELIVERY_STATUS,
} from '@/store/ordersNew/orderConstants';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import type { StaffMember } from '@/store/staff/reducer';

import { canChangeCourier } from '../staff/staffRules';
import { isLeftToMarketplace } from './isLeftToMarketplace';

type Fact = boolean | undefined;

/** The first row whose fact holds decides. */
const choose = <T>(rows: [Fact, T][], otherwise: T): T => rows.find(([holds]) => holds)?.[1] ?? otherwise;

interface Facts {
  order: OrderRecord;
  courier?: StaffMember;
  isUserCourier: boolean;
}

export type DeliveryContent =
  'parcel' | 'proposal' | 'searching' | 'returned' | 'line' | 'searchingBy' | 'none';

export type DeliveryLink = 'stopSearch' | 'rate' | 'anotherCourier' | 'completeOnOwn';

/** What the shop sees and may do while somebody else delivers, the marketplace or the post included. */
export function describeOtherDelivery({ order, courier, isUserCourier }: Facts) {
  const { qvDelivery, isCDEKOrder: isParcel, isUsingQvDelivery: isByMarketplace } = order;
  const isMarketplaceOnly = isLeftToMarketplace(order);
  const progress = qvDelivery?.orderStatus ?? NaN;
  const search = isByMarketplace ? qvDelivery?.courier?.status : undefined;

  const isSearching = search === QV_DELIVERY_COURIER_SEARCH_STATUS.SEARCHING;
  const isFound = search === QV_DELIVERY_COURIER_SEARCH_STATUS.FOUND;
  const isReturned = isByMarketplace && progress === QV_DELIVERY_STATUS.BACK_TO_STORE;
  const isOffered = isMarketplaceOnly && order.isByShopDeliveryFlow;
  const isByOwnCourier = !isUserCourier && Boolean(courier && !courier.outsource);
  const hasLine = isByOwnCourier || isFound;

  const title = choose<TextKey>(
    [
      [
        isParcel && order.realStatus === CDEK_STATUS.AWAIT_POST_OFFICE_PICKUP,
        'order.cdek.status_delivery_title_waiting',
      ],
      [
        isParcel && order.realStatus === CDEK_STATUS.POST_COURIER_LEFT,
        'order.cdek.status_delivery_title_courier',
      ],
      [isParcel || isOffered, 'card.delivery_on'],
      [isReturned, 'card.return_to_store'],
    ],
    'card.delivery',
  );

  const content = choose<DeliveryContent>(
    [
      [isParcel, 'parcel'],
      [isOffered, 'proposal'],
      [isMarketplaceOnly && progress < QV_DELIVERY_STATUS.ACCEPTED, 'searching'],
      [isReturned, 'returned'],
      [hasLine, 'line'],
      [isSearching, 'searchingBy'],
    ],
    'none',
  );

  const isOwnLine = hasLine && !isByMarketplace;
  const links = choose<DeliveryLink[]>(
    [
      [isUserCourier || isParcel, []],
      [isSearching && !isMarketplaceOnly, ['stopSearch']],
      [isFound && progress === QV_DELIVERY_STATUS.FINISHED, ['rate']],
      [isMarketplaceOnly, []],
      [!canChangeCourier(order, isUserCourier), isOwnLine ? ['completeOnOwn'] : []],
      [isOwnLine, ['anotherCourier', 'completeOnOwn']],
    ],
    ['anotherCourier'],
  );

  return {
    title,
    content,
    links,
    canComplete: !(isMarketplaceOnly || isParcel || isByOwnCourier || isSearching),
  };
}
