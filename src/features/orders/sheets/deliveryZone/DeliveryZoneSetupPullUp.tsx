import { useState } from 'react';

import { t } from '@/core/texts/i18n';
import { didSucceed } from '@/core/request/envelope';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getShopDeliveryZoneUpdateStatus, getShopID } from '@/store/shop/selectors';
import * as shopActions from '@/store/shop/shopActions';
import { updateShopDeliveryZoneUpdates } from '@/store/shop/updateShopDeliveryZoneUpdates';
import { useRequest } from '@/store/useRequest';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { DeliveryZoneForm } from './DeliveryZoneForm';
import { isComplete, toDeliveryZone, type ZoneForm } from './zoneForm';

const { REG_DELIVERY_ZONES, REG_DELIVERY_ZONE_COMPLETED } = PullUp.UID;

/** A new shop's last step: where it delivers, for how much and how soon. */
export function DeliveryZoneSetupPullUp() {
  const dispatch = useAppDispatch();
  const send = useRequest();
  const { show, hide } = usePullUp();
  const shopID = useAppSelector(getShopID);
  const { isFetching } = useAppSelector(getShopDeliveryZoneUpdateStatus);
  const [form, setForm] = useState<ZoneForm>({ distance: '', price: '' });

  const save = async () => {
    const answer = await send(updateShopDeliveryZoneUpdates(toDeliveryZone(shopID, form)));
    if (!didSucceed(answer)) return;
    // The shop may have gone on to its moderation.
    dispatch(shopActions.fetch()).catch(() => undefined);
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
