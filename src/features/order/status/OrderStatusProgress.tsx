import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { OrderStatus } from '@/store/ordersNew/orderTypes';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { STEP_LOOKS, STEP_SIZE, STEPS } from './stepLooks';
import { StepPicture } from './StepPicture';

/** The road of an order, with the step where it stands. */
export const OrderStatusProgress = memo(function OrderStatusProgress({ status }: { status: OrderStatus }) {
  return (
    <View role="img" aria-label={t(`manager_status.${status}`)} style={styles.row}>
      <View style={styles.line} />
      {STEPS.map((step) => (
        <StepPicture key={step} step={step} isActive={STEP_LOOKS[step].status === status} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: spaces.m },
  line: {
    position: 'absolute',
    top: rem(STEP_SIZE / 2) - 1,
    left: rem(STEP_SIZE / 2),
    right: rem(STEP_SIZE / 2),
    height: 2,
    zIndex: -1,
    backgroundColor: colors.line,
  },
});
