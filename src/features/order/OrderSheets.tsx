import type { ComponentType } from 'react';

import { useAppSelector } from '@/store/hooks';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { isUserCourier } from '@/store/role/selectors';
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
  onlyIf?: (facts: Facts) => unknown;
}

const isQVDeliveryOnly = ({ order }: Facts) => order.isUltraViolence;

/** Over an order that the shop works on. */
const WORK_SHEETS: Partial<Record<SheetId, Mounted>> = {
  BLOCKER_ACCEPTED: { Sheet: DeliveryDateBlockerPullUp },
  COURIER_FORM: { Sheet: CourierFormPullUp },
  START_DELIVERY_CURRENT: { Sheet: StartDeliveryPullUp },
  FINISH_DELIVERY: { Sheet: FinishDeliveryPullUp },
  SET_PRICE: { Sheet: SetPricePullUp },
  CDEK_COURIER: { Sheet: CdekCourierPullUp },
  FLORIST_FORM: { Sheet: FloristFormPullUp },
  FORMULA: { Sheet: FormulaPullUp },
  INVOICE_FORM: { Sheet: InvoiceFormPullUp },
  EDIT_FORM: { Sheet: EditDeliveryPullUp, onlyIf: (facts) => !facts.isUserCourier },
  REFUSE_QV_DELIVERY_SEARCH: { Sheet: RefuseQvDeliverySearchPullUp },
  ACCEPT_WITH_QV_DELIVERY: {
    Sheet: AcceptWithQvDeliveryPullUp,
    onlyIf: (facts) => facts.order.qvDelivery?.isAvailable && !facts.isUserCourier,
  },
  ORDER_LATE: { Sheet: OrderLatePullUp },
  ORDER_EMPTY_TIME_OR_ADDRESS: { Sheet: EmptyTimeOrAddressPullUp },
  QV_DELIVERY_ONLY_EMPTY_DATA: { Sheet: QvDeliveryOnlyEmptyDataPullUp },
  QV_DELIVERY_ONLY_EDIT_COURIER_TIME: { Sheet: QvCourierTimePullUp, onlyIf: isQVDeliveryOnly },
  QV_DELIVERY_ONLY_REFERENCE_POINT: {
    Sheet: ShopLandmarkPullUp,
    onlyIf: ({ order }) => order.isUltraViolence || order.isUsingQvDelivery,
  },
};

/** Also when the order has gone: some of them tell why. */
const LASTING_SHEETS: Partial<Record<SheetId, Mounted>> = {
  REFUSE_FORM: { Sheet: RefuseFormPullUp },
  ORDER_REFUSED_BY_USER: { Sheet: OrderRefusedByUserPullUp },
  ORDER_REFUSED_BY_REASON: { Sheet: OrderRefusedByReasonPullUp },
  ORDER_SELF_DELIVERY_ACCEPT: { Sheet: SelfDeliveryAcceptPullUp },
  ORDER_SELF_DELIVERY_REFUSE: { Sheet: SelfDeliveryRefusePullUp },
  PROMO: { Sheet: PromoPullUp },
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
  const facts = { order: view.order, isUserCourier: useAppSelector(isUserCourier) };
  const sheets = { ...(!isGone && WORK_SHEETS), ...LASTING_SHEETS };
  return Object.entries(sheets).map(([uid, { Sheet, onlyIf }]) =>
    onlyIf && !onlyIf(facts) ? null : <Sheet key={uid} {...view} />,
  );
}
