import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/core/texts/i18n';
import { ButtonKit } from '@/ui/buttons/ButtonKit';
import { PullUp } from '@/ui/windows/PullUp';
import type { SheetId } from '@/ui/windows/PullUp/sheetIds';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import type { OrderViewProps } from '../orderView';
import { CancelledOrder } from './CancelledOrder';

interface Props extends Pick<OrderViewProps, 'steps'> {
  uid: SheetId;
  title: string;
  text: string;
}

/** Tells that the order is cancelled. The only way on is the orders list; a pull downwards stays with the order. */
export function RefusedNotice({ uid, title, text, steps }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <PullUp.Component uid={uid} renderCustomContent headerIndent={rem(7)}>
      <View style={[styles.page, { paddingBottom: bottom + spaces.l }]}>
        <View style={styles.message}>
          <CancelledOrder width={rem(9)} />
          <Text kind="h3" centered role="heading">
            {title}
          </Text>
          <Text centered color={colors.quietText}>
            {text}
          </Text>
        </View>
        <ButtonKit.Submit
          width="100%"
          title={t('order.to_list')}
          onPress={() => void steps.goToOrdersList(uid)}
          testID="btn_refused_to_list"
        />
      </View>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: spaces.l },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spaces.m },
});
