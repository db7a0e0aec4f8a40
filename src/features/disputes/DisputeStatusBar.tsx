import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { STATUS, type DisputeStatus } from './disputeState';
import type { DisputeSteps } from './useDisputeSteps';

interface Props {
  status: DisputeStatus;
  steps: DisputeSteps;
  /** The promo code is given for an order. */
  hasOrder: boolean;
}

/** What the shop does next. */
const NEXT = {
  NEW: ['dispute.on_accept', 'accept'],
  IN_PROCESS: ['dispute.close', 'solve'],
  DELIVERY: ['dispute.delivered', 'deliver'],
} as const satisfies Partial<Record<DisputeStatus, [TextKey, keyof DisputeSteps]>>;

const hasNext = (status: DisputeStatus): status is keyof typeof NEXT => status in NEXT;

/** Stays over the conversation: a promo code to make up for it, and the next step. */
export function DisputeStatusBar({ status, steps, hasOrder }: Props) {
  const { show } = usePullUp();
  return (
    <View style={styles.bar}>
      {hasOrder && (
        <Button
          kind="outlined"
          size="S"
          title={t('dispute.promo')}
          layout={styles.half}
          paddingHorizontal={spaces.s}
          onPress={() => show(PullUp.UID.PROMO)}
          testID="btn_dispute_promo"
        />
      )}
      {hasNext(status) && (
        <Button
          size="S"
          title={t(NEXT[status][0])}
          layout={styles.half}
          paddingHorizontal={spaces.s}
          loading={steps.isSending}
          onPress={steps[NEXT[status][1]]}
          testID="btn_dispute_next"
        />
      )}
      {status === STATUS.WAITING && (
        <Text kind="d3" centered color={colors.quietText} style={styles.half}>
          {t('dispute.waiting')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spaces.s,
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.s,
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  half: { width: '48.5%' },
});
