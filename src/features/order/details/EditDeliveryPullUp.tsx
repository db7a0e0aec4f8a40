import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/fields/Input';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { spaces } from '@/ui/theme/theme';

import type { OrderViewProps } from '../orderView';
import { AddressFields } from './edit/AddressFields';
import { TimeFields } from './edit/TimeFields';
import { useDeliveryForm } from './edit/useDeliveryForm';

/** Changes the address, the time and the comments. */
export function EditDeliveryPullUp({ orderUID, order }: Pick<OrderViewProps, 'orderUID' | 'order'>) {
  const pullUp = usePullUp();
  const isVisible = pullUp.isVisible(PullUp.UID.EDIT_FORM);
  const delivery = useDeliveryForm(orderUID, order);
  const { form, check, edit, hasFailed, retry } = delivery;

  const save = async () => {
    const ending = await delivery.save();
    if (!ending || ending.status === 'notDone') return;
    await pullUp.hide(PullUp.UID.EDIT_FORM);
    if (ending.status === 'done') delivery.forgetEdits();
  };
  const tryAgain = useEffectEvent(() => {
    if (hasFailed) retry();
  });
  useEffect(() => {
    if (isVisible) tryAgain();
  }, [isVisible]);

  return (
    <PullUp.Component
      uid={PullUp.UID.EDIT_FORM}
      // Below the text, which ends with what is wrong with the time.
      renderBtns={() =>
        check.isFilled && (
          <Button
            title={t('common.save')}
            loading={delivery.isSaving}
            onPress={() => void save()}
            layout={styles.submit}
            testID="btn_edit_save"
          />
        )
      }
    >
      <PullUp.Page title={t('order.modal_edit_title')}>
        {!order.isPickup && (
          <>
            <Text bold>{t('order.header_address')}</Text>
            <AddressFields delivery={delivery} />
            <Input
              multiline
              autoGrow
              title={t('invoicing.comment_shop')}
              value={form.customerComment}
              onChange={(customerComment) => edit({ customerComment })}
              testID="input_edit_comment_shop"
            />
            {!order.isCDEKOrder && (
              <Input
                multiline
                autoGrow
                title={t('invoicing.comment_courier')}
                value={form.shopComment}
                onChange={(shopComment) => edit({ shopComment })}
                testID="input_edit_comment_courier"
              />
            )}
          </>
        )}
        <Text bold style={styles.heading}>
          {t('order.header_datetime')}
        </Text>
        <TimeFields delivery={delivery} />
      </PullUp.Page>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: spaces.s },
  submit: { margin: spaces.l },
});
