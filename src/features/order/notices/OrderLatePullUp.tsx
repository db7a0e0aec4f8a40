import { useState } from 'react';

import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import type { SheetId } from '@/ui/windows/PullUp/sheetIds';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';

import { SelectList } from '../status/SelectList';

const WAYS: { id: number; title: TextKey; text?: TextKey; sheet: SheetId }[] = [
  { id: 0, title: 'card.complete', text: 'order.if_delivered', sheet: PullUp.UID.FINISH_DELIVERY },
  { id: 1, title: 'delay.change_delivery_date', sheet: PullUp.UID.EDIT_FORM },
];

/** The time of the delivery has passed: the order is done, or it gets another time. */
export function OrderLatePullUp() {
  const { show } = usePullUp();
  const [selected, select] = useState(-1);
  const way = WAYS.find(({ id }) => id === selected);
  return (
    <PullUp.Component
      uid={PullUp.UID.ORDER_LATE}
      closeTestID="modal_late_close"
      isFilled={!!way}
      submitTitle={t('common.continue')}
      submitTestID="btn_late_continue"
      onSubmit={async (hide) => {
        await hide();
        if (way) show(way.sheet);
      }}
    >
      <PullUp.Page title={t('order.is_not_on_time')}>
        <Text>{t('order.change_time')}</Text>
        <SelectList
          data={WAYS}
          isSelected={({ id }) => id === selected}
          onPress={({ id }) => select(id)}
          renderItem={({ title, text }) => (
            <>
              <Text bold>{t(title)}</Text>
              {!!text && (
                <Text kind="d2" color={colors.quietText}>
                  {t(text)}
                </Text>
              )}
            </>
          )}
          testID="delivery_finish"
        />
      </PullUp.Page>
    </PullUp.Component>
  );
}
