import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/core/texts/i18n';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/texts/Text';
import { colors, radii, sizes, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

interface Props {
  reachedLimit: boolean;
  isUpdating: boolean;
  onAddLimit: () => void;
  onHide: () => void;
  onClose: () => void;
}

export function OrdersLimit({ reachedLimit, isUpdating, onAddLimit, onHide, onClose }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View role="alert" style={[styles.panel, { paddingTop: top + spaces.s }]}>
      <View style={styles.header}>
        <Text bold style={styles.text}>
          {t(`orders_limit.${reachedLimit ? 'limit_reached_text' : 'limit_text'}`)}
        </Text>
        <Touchable
          aria-label={t('common.close')}
          onPress={onClose}
          style={styles.close}
          testID="btn_orders_limit_close"
        >
          <FontAwesome name="close" size={spaces.l} color={colors.black} />
        </Touchable>
      </View>
      <View style={styles.buttons}>
        <Button
          kind="outlined"
          size="XS"
          title={t('orders_limit.limit_per_day_btn')}
          width="49%"
          onPress={onHide}
        />
        <Button
          size="XS"
          title={t('orders_limit.limit_add_btn')}
          width="49%"
          disabled={isUpdating}
          onPress={onAddLimit}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 100,
    padding: spaces.l,
    borderBottomLeftRadius: radii.card,
    borderBottomRightRadius: radii.card,
    backgroundColor: colors.white,
    boxShadow: '0 4px 16px rgba(20, 40, 45, 0.2)',
  },
  header: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
  close: {
    width: sizes.touch,
    height: sizes.touch,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: -spaces.s,
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: spaces.s },
});
