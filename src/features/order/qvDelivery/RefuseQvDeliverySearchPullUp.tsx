import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Input } from '@/ui/fields/Input';
import { PullUp } from '@/ui/windows/PullUp';
import { rem } from '@/ui/theme/theme';

import { isMeaningful } from '../isMeaningful';
import { stopSearch } from '../orderSteps';
import type { OrderViewProps } from '../orderView';

/** Stops the search for the marketplace's courier. */
export function RefuseQvDeliverySearchPullUp({ order, steps }: Pick<OrderViewProps, 'order' | 'steps'>) {
  const [comment, changeComment] = useState('');
  return (
    <PullUp.Component
      fillAll
      showDisabledSubmit
      uid={PullUp.UID.REFUSE_QV_DELIVERY_SEARCH}
      isFilled={isMeaningful(comment)}
      submitTitle={t('common.canceled')}
      submitTestID="btn_search_stop"
      onSubmit={(hide) => {
        void steps.take(stopSearch(order, comment));
        void hide();
      }}
    >
      <PullUp.Page title={t('order.qv_delivery.search_was_near')}>
        <Input
          multiline
          autoFocus
          title={t('order.qv_delivery.refuse_title')}
          value={comment}
          onChange={changeComment}
          layout={styles.input}
          testID="search_refuse_reason"
        />
      </PullUp.Page>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  input: { minHeight: rem(8) },
});
