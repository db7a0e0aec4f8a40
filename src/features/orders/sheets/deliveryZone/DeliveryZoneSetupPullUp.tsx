import { useState } from 'react';

import { t } from '@/core/i18n';
import { didSucceed } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import { tellRefusal } from '@/ui/tellRefusal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getShopDeliveryZoneUpdateStatus, getShopID } from '@/store/shop/selectors';
import { updateShopDeliveryZoneUpdates } from '@/store/shop/updateShopDeliveryZoneUpdates';
import { PullUp, usePullUp } from '@/ui/PullUp';

import { DeliveryZoneForm } from './DeliveryZoneForm';
import { isComplete, toDeliveryZone, type ZoneForm } from './zoneForm';

const { REG_DELIVERY_ZONES, REG_DELIVERY_ZONE_COMPLETED } = PullUp.UID;

/** A new shop's last step: where it delivers, for how much and how soon. */
export function DeliveryZoneSetupPullUp() {
  const dispatch = useAppDispatch();
  const { show, hide } = usePullUp();
  const shopID = useAppSelector(getShopID);
  const { isFetching, hasError } = useAppSelector(getShopDeliveryZoneUpdateStatus);
  const [form, setForm] = useState<ZoneForm>({ distance: '', price: '' });

  const save = async () => {
    const request = updateShopDeliveryZoneUpdates(toDeliveryZone(shopID, form));
    // A double tap must not make two zones; a press after a refusal is meant, however soon.
    const outcome = await dispatch(hasError ? insist(request) : request).catch(() => undefined);
    tellRefusal(outcome);
    if (!didSucceed(outcome)) return;
    await hide(REG_DELIVERY_ZONES);
    show(REG_DELIVERY_ZONE_COMPLETED);
  };
  return (
    <PullUp.Component
      fillAll
      uid={REG_DELIVERY_ZONES}
      isFilled={isComplete(form)}
      isFetching={isFetching}
      submitTitle={t('common.save')}
      submitTestID="btn_zone_save"
      onSubmit={() => void save()}
      closeTestID="btn_zone_close"
    >
      <DeliveryZoneForm form={form} onChange={(change) => setForm((now) => ({ ...now, ...change }))} />
    </PullUp.Component>
  );
}
