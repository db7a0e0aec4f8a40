import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { OrderProduct } from '@/store/ordersNew/orderTypes';
import { PullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, sizes, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

import { DataMatrixMark } from './DataMatrixMark';

interface Props {
  item: OrderProduct;
  canEdit: boolean;
  /** Receives the place of the code in the list. */
  onEdit: (position: number) => void;
  onSubmit: () => void;
}

export const QrPreviewSheet = ({ item, canEdit, onEdit, onSubmit }: Props) => {
  const { name, cnt, code_nomenclature: codes = [] } = item;
  return (
    <PullUp.Component
      isFilled
      uid={PullUp.UID.ORDER_QR_PREVIEW}
      submitTitle={t('order.qr_go_to_order')}
      submitBtnLayout={styles.submit}
      submitTestID="btn_codes_done"
      onSubmit={onSubmit}
    >
      <PullUp.Page title={t('order.qr_code')}>
        <Text>{name}</Text>
        {codes.map(({ id, code }, index) => (
          <View key={id ?? `${code}_${index}`} style={styles.block}>
            {cnt > 1 && <Text bold>{`${index + 1}/${codes.length} ${t('order.count')}`}</Text>}
            <View style={styles.code}>
              <DataMatrixMark size={rem(1.6)} color={colors.mildGray} />
              <Text kind="d2" numberOfLines={3} color={colors.quietText} style={styles.text}>
                {code}
              </Text>
              {/* A code just stored has no id before the order is fetched again. */}
              {canEdit && !!id && (
                <Touchable
                  aria-label={t('common.edit')}
                  feedback="fade"
                  onPress={() => onEdit(index)}
                  style={styles.edit}
                  testID={`btn_code_edit_${index}`}
                >
                  <MaterialIcons name="center-focus-weak" size={rem(1.6)} color={colors.green} />
                </Touchable>
              )}
            </View>
          </View>
        ))}
      </PullUp.Page>
    </PullUp.Component>
  );
};

const styles = StyleSheet.create({
  submit: { left: rem(1), right: rem(1) },
  block: { gap: spaces.xs },
  code: {
    minHeight: rem(3.2),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    paddingLeft: spaces.m,
    borderRadius: radii.field,
    backgroundColor: colors.ground,
  },
  text: { flex: 1, minWidth: 0, paddingVertical: spaces.s },
  edit: { width: sizes.touch, height: sizes.touch, alignItems: 'center', justifyContent: 'center' },
});
