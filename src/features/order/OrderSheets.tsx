import { useEffect, type ComponentType } from 'react';

import { useAppSelector } from '@/store/hooks';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { isUserCourier } from '@/store/role/selectors';
import { usePullUp } from '@/ui/windows/PullUp';
import type { SheetId } from '@/ui/windows/PullUp/sheetIds';

import { EditDeliveryPullUp } from './details/EditDeliveryPullUp';
import { CdekCourierPullUp } from './finish/CdekCourierPullUp';
import { FinishDeliveryPullUp } from './finish/FinishDeliveryPullUp';
import { SetPricePullUp } from './finish/SetPricePullUp';
import { FormulaPullUp } from './money/FormulaPullUp';
import { InvoiceFormPullUp } from './money/InvoiceFormPullUp';
import { PromoPullUp } from './money/PromoPullUp';
import { RefuseFormPullUp } from './money/RefuseFormPullUp';
import { EmptyTimeOrAddressPullUp } from './notices/EmptyTimeOrAddressPullUp';
import { OrderLatePullUp } from './notices/OrderLatePullUp';
import { OrderRefusedByReasonPullUp } from './notices/OrderRefusedByReasonPullUp';
import { OrderRefusedByUserPullUp } from './notices/OrderRefusedByUserPullUp';
import type { Offer } from './listOffers';
import type { OrderViewProps } from './orderView';
import { AcceptWithQvDeliveryPullUp } from './qvDelivery/AcceptWithQvDeliveryPullUp';
import { QvCourierTimePullUp } from './qvDelivery/QvCourierTimePullUp';
import { QvDeliveryOnlyEmptyDataPullUp } from './qvDelivery/QvDeliveryOnlyEmptyDataPullUp';
import { RefuseQvDeliverySearchPullUp } from './qvDelivery/RefuseQvDeliverySearchPullUp';
import { SelfDeliveryAcceptPullUp } from './qvDelivery/SelfDeliveryAcceptPullUp';
import { SelfDeliveryRefusePullUp } from './qvDelivery/SelfDeliveryRefusePullUp';
import { ShopLandmarkPullUp } from './qvDelivery/ShopLandmarkPullUp';
import { CourierFormPullUp } from './staff/CourierFormPullUp';
import { FloristFormPullUp } from './staff/FloristFormPullUp';
import { DeliveryDateBlockerPullUp } from './status/DeliveryDateBlockerPullUp';
import { StartDeliveryPullUp } from './status/StartDeliveryPullUp';

interface Facts {
  order: OrderRecord;
  isUserCourier: boolean;
}

interface Mounted {
  Sheet: ComponentType<OrderViewProps>;
  /** What it is for: it closes when none of that is offered any more, say because a colleague has done it. */
  offers?: Offer[];
  onlyIf?: (facts: Facts) => unknown;
}

/** Over an order that the shop works on. */
const WORK_SHEETS: Partial<Record<SheetId, Mounted>> = {
  BLOCKER_ACCEPTED: { Sheet: DeliveryDateBlockerPullUp },
  COURIER_FORM: { Sheet: CourierFormPullUp, offers: ['giveToCourier'] },
  START_DELIVERY_CURRENT: { Sheet: StartDeliveryPullUp, offers: ['setOff'] },
  FINISH_DELIVERY: { Sheet: FinishDeliveryPullUp, offers: ['complete', 'settleLate'] },
  SET_PRICE: { Sheet: SetPricePullUp },
  CDEK_COURIER: { Sheet: CdekCourierPullUp },
  FLORIST_FORM: { Sheet: FloristFormPullUp, offers: ['giveToFlorist'] },
  FORMULA: { Sheet: FormulaPullUp },
  INVOICE_FORM: { Sheet: InvoiceFormPullUp, offers: ['invoice'] },
  EDIT_FORM: {
    Sheet: EditDeliveryPullUp,
    offers: ['changeDelivery', 'settleLate'],
    onlyIf: (facts) => !facts.isUserCourier,
  },
  REFUSE_QV_DELIVERY_SEARCH: { Sheet: RefuseQvDeliverySearchPullUp, offers: ['stopSearch'] },
  ACCEPT_WITH_QV_DELIVERY: {
    Sheet: AcceptWithQvDeliveryPullUp,
    offers: ['askMarketplace'],
    onlyIf: ({ order, isUserCourier: isCourier }) => order.qvDelivery?.isAvailable && !isCourier,
  },
  ORDER_LATE: { Sheet: OrderLatePullUp, offers: ['settleLate'] },
  ORDER_EMPTY_TIME_OR_ADDRESS: { Sheet: EmptyTimeOrAddressPullUp },
  QV_DELIVERY_ONLY_EMPTY_DATA: { Sheet: QvDeliveryOnlyEmptyDataPullUp },
  QV_DELIVERY_ONLY_EDIT_COURIER_TIME: {
    Sheet: QvCourierTimePullUp,
    offers: ['changeDelivery'],
    onlyIf: ({ order }) => order.isUltraViolence,
  },
  QV_DELIVERY_ONLY_REFERENCE_POINT: {
    Sheet: ShopLandmarkPullUp,
    onlyIf: ({ order }) => order.isUltraViolence || order.isUsingQvDelivery,
  },
};

/** Also when the order has gone: some of them tell why. */
const LASTING_SHEETS: Partial<Record<SheetId, Mounted>> = {
  REFUSE_FORM: { Sheet: RefuseFormPullUp, offers: ['reject'] },
  ORDER_REFUSED_BY_USER: { Sheet: OrderRefusedByUserPullUp },
  ORDER_REFUSED_BY_REASON: { Sheet: OrderRefusedByReasonPullUp },
  ORDER_SELF_DELIVERY_ACCEPT: { Sheet: SelfDeliveryAcceptPullUp, offers: ['decideDelivery'] },
  ORDER_SELF_DELIVERY_REFUSE: { Sheet: SelfDeliveryRefusePullUp, offers: ['decideDelivery'] },
  PROMO: { Sheet: PromoPullUp, offers: ['promo'] },
};

interface Props {
  view: OrderViewProps;
  isGone: boolean;
}

/**
 * The sheets over the order. A sheet keeps what was typed while the order is on screen, closed or open, and starts
 * anew with the next order.
 */
export function OrderSheets({ view, isGone }: Props) {
  const sheets = Object.entries({ ...(!isGone && WORK_SHEETS), ...LASTING_SHEETS });
  const facts = { order: view.order, isUserCourier: useAppSelector(isUserCourier) };
  const { visible, isVisible, hide } = usePullUp();
  useEffect(() => {
    for (const [uid, { offers }] of sheets) {
      const isOver = offers && !offers.some((offer) => view.offers.includes(offer));
      if (isOver && isVisible(uid)) void hide(uid);
    }
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the tables never change
  }, [visible, view.offers, isGone]);
  return sheets.map(([uid, { Sheet, onlyIf }]) =>
    onlyIf && !onlyIf(facts) ? null : <Sheet key={uid} {...view} />,
  );
}
