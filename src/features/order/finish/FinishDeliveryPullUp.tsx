import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { FAKE_ORDER_TYPE } from '@/store/ordersNew/orderConstants';
import { Input } from '@/ui/fields/Input';
import { SelectMark } from '@/ui/fields/SelectMark';
import { PullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { colors, hairline, rem, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

import { complete } from '../orderSteps';
import type { OrderViewProps } from '../orderView';
import { useOrderBusy } from '../useOrderBusy';

const TO_RECIPIENT = 0;
const TO_ANOTHER = 1;
const NOT_YET = 2;

const CHOICES = [
  {
    id: TO_RECIPIENT,
    title: 'card.delivery_confirm_customer',
    note: 'card.delivery_confirm_customer_notification',
  },
  { id: TO_ANOTHER, title: 'card.delivery_confirm_other', note: 'card.delivery_confirm_other_notification' },
  { id: NOT_YET, title: 'card.delivery_not_confirmed' },
] as const;

type Choice = (typeof CHOICES)[number]['id'];

/** Who has received the order. */
export function FinishDeliveryPullUp({
  orderUID,
  order,
  steps,
}: Pick<OrderViewProps, 'orderUID' | 'order' | 'steps'>) {
  const { goBack } = useAppNavigation();
  const { loading } = useOrderBusy(orderUID);
  const [selected, select] = useState<Choice>();
  const [details, setDetails] = useState('');

  const submit = async (hide: () => Promise<void>) => {
    if (selected === undefined || selected === NOT_YET) {
      void hide();
    } else if (orderUID.type === FAKE_ORDER_TYPE) {
      await hide();
      goBack();
    } else if (await steps.take(complete(order, selected, selected === TO_ANOTHER ? details : ''))) {
      void hide();
    }
  };
  return (
    <PullUp.Component
      fillAll
      uid={PullUp.UID.FINISH_DELIVERY}
      isFilled={selected !== undefined && (selected !== TO_ANOTHER || details.length > 0)}
      isFetching={loading}
      submitTitle={t('common.continue')}
      submitTestID="btn_delivery_finish"
      onSubmit={(hide) => void submit(hide)}
    >
      <FinishDeliverySheet selected={selected} select={select} details={details} setDetails={setDetails} />
    </PullUp.Component>
  );
}

interface SheetProps {
  selected?: Choice;
  select: (choice: Choice) => void;
  details: string;
  setDetails: (text: string) => void;
}

function FinishDeliverySheet({ selected, select, details, setDetails }: SheetProps) {
  // The keyboard would hide the button from who only opens the sheet again.
  const [isChosenNow, setChosenNow] = useState(false);
  return (
    <PullUp.Page title={t('delivery.delivery_end')}>
      <View role="radiogroup">
        {CHOICES.map((choice, index) => (
          <View key={choice.id} style={index > 0 && styles.divided}>
            <Touchable
              role="radio"
              aria-checked={choice.id === selected}
              feedback="fade"
              onPress={() => {
                setChosenNow(true);
                select(choice.id);
              }}
              style={styles.row}
              testID={`delivery_receipt_${choice.id}`}
            >
              <View style={styles.texts}>
                <Text bold>{t(choice.title)}</Text>
                {'note' in choice && (
                  <Text kind="d2" color={colors.quietText}>
                    {t(choice.note)}
                  </Text>
                )}
              </View>
              <SelectMark isOn={choice.id === selected} />
            </Touchable>
            {choice.id === TO_ANOTHER && selected === TO_ANOTHER && (
              <View style={styles.details}>
                <Text kind="d2" color={colors.quietText}>
                  {t('delivery.delivery_confirm_other_desc')}
                </Text>
                <Input
                  autoFocus={isChosenNow}
                  title={t('delivery.delivery_confirm_other_title')}
                  value={details}
                  onChange={setDetails}
                  testID="input_delivery_details"
                />
              </View>
            )}
          </View>
        ))}
      </View>
    </PullUp.Page>
  );
}

const styles = StyleSheet.create({
  divided: { borderTopWidth: hairline, borderColor: colors.line },
  row: {
    minHeight: rem(3.6),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    paddingVertical: spaces.m,
  },
  texts: { flex: 1, gap: spaces.xs },
  details: { gap: spaces.m, paddingBottom: spaces.l },
});
