import { StyleSheet, useWindowDimensions } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { PullUp } from '@/ui/windows/PullUp';
import type { SheetId } from '@/ui/windows/PullUp/sheetIds';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import { decideDelivery } from '../orderSteps';
import type { OrderViewProps } from '../orderView';
import { useOrderBusy } from '../useOrderBusy';

interface Props {
  view: Pick<OrderViewProps, 'orderUID' | 'order' | 'steps'>;
  uid: SheetId;
  /** 10: the shop delivers, 20: the marketplace searches again. */
  answer: 10 | 20;
  title: TextKey;
  subtitle: TextKey;
  submitTitle: TextKey;
  /** The share of the screen that stays free above the sheet. */
  top: number;
  isDanger?: boolean;
}

/** Confirms who delivers, for good. The screen closes it once the order says so. */
export function SelfDeliverySheet(props: Props) {
  const { view, uid, answer, title, subtitle, submitTitle, top, isDanger } = props;
  const { height } = useWindowDimensions();
  const { loading } = useOrderBusy(view.orderUID);
  return (
    <PullUp.Component
      isFilled
      uid={uid}
      headerIndent={height * top}
      isFetching={loading}
      submitTitle={t(submitTitle)}
      submitTestID={`btn_self_delivery_${answer}`}
      submitBtnLayout={[styles.submit, isDanger && styles.danger]}
      onSubmit={() => void view.steps.take(decideDelivery(view.order, answer))}
    >
      <PullUp.Page title={t(title)}>
        <Text>{t(subtitle)}</Text>
      </PullUp.Page>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  submit: { left: spaces.l },
  danger: { backgroundColor: colors.error },
});
