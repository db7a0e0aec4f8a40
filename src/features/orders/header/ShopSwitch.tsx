import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { tellEnding } from '@/store/changes/changeActions';
import { useSending } from '@/store/changes/useSending';
import { useAppSelector } from '@/store/hooks';
import { isShopLocked } from '@/store/shop/selectors';
import { shopClosing } from '@/store/shop/shopClosing';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces, textScale } from '@/ui/theme/theme';
import { ToggleSwitch } from '@/ui/fields/ToggleSwitch';

import { getShopState } from './getShopState';

/** Hides the shop from the customers, and shows it again. */
export function ShopSwitch() {
  const { send } = useSending(shopClosing, { onEnd: tellEnding });
  const shopState = useAppSelector(getShopState);
  const isLocked = useAppSelector(isShopLocked);
  const label = t(`shop.${shopState}`);
  return (
    <View style={styles.row}>
      <Text
        kind="d3"
        color={shopState === 'is_open' ? colors.greenText : colors.quietText}
        style={styles.text}
      >
        {label}
      </Text>
      <ToggleSwitch
        testID="switch_shop_open"
        label={label}
        checked={shopState === 'is_open'}
        disabled={isLocked}
        // By what the user wants, not by how the shop stands: a press that opens must never hide.
        onPress={(isOpen) => send(!isOpen)}
        askingModal={{
          title: t('orders.hide_store_asking_modal_title'),
          desc: t('orders.hide_store_asking_modal_desc'),
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flex: 1,
    // Where an enlarged text leaves it less, it takes the next line.
    minWidth: rem(5.5) * textScale,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spaces.s,
  },
  text: { flexShrink: 1, textAlign: 'right', lineHeight: rem(0.95) },
});
