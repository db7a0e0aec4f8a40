import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { findText, t } from '@/core/texts/i18n';
import { dayjs } from '@/core/time/dayjs';
import { MODERATION_STATUS, VIDEO_MODERATION_STATUS } from '@/store/products/productConstants';
import { isSoldOut } from '@/store/products/isSoldOut';
import type { ShownProduct } from '@/store/products/types';
import { ToggleSwitch } from '@/ui/fields/ToggleSwitch';
import { VorlyPicture } from '@/ui/pictures/VorlyPicture';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';
import type { FontAwesomeName } from '@/ui/theme/iconNames';

const { APPROVED, REFUSED, SHOP_BAN } = MODERATION_STATUS;

interface Look {
  icon: FontAwesomeName;
  color: string;
  ground: string;
}

const PENDING: Look = { icon: 'refresh', color: colors.brownText, ground: colors.warningGround };
const LOOKS: Record<number, Look | undefined> = {
  [APPROVED]: { icon: 'check', color: colors.greenText, ground: colors.chosenGround },
  [REFUSED]: { icon: 'exclamation-triangle', color: colors.error, ground: colors.errorGround },
  [SHOP_BAN]: { icon: 'eye-slash', color: colors.black, ground: colors.ground },
};

interface Props {
  product: ShownProduct;
  disabled: boolean;
  /** While a promise that it returns is pending, the switch shows the user's choice. */
  onChange: (isOn: boolean) => unknown;
}

/** Whether customers can see the product, and why not. */
export function ProductModerationBanner({ product, disabled, onChange }: Props) {
  const { approved = MODERATION_STATUS.IN_PROCESS, not_approved_reason: refusal, video } = product;
  const { icon, color, ground } = LOOKS[approved] ?? PENDING;
  const title = findText(`products.moder_status_${approved}`) ?? '';
  const isVideoBlocked = !!video && video.moderation_status === VIDEO_MODERATION_STATUS.REJECT;
  return (
    <View style={styles.banners}>
      <View style={[styles.banner, { backgroundColor: ground }]}>
        <View style={styles.head}>
          <FontAwesome name={icon} size={rem(1.2)} color={color} />
          <Text bold color={color} style={styles.title}>
            {title}
          </Text>
          <ToggleSwitch
            checked={Boolean(product.status)}
            disabled={disabled}
            label={t(product.status ? 'products.hide_product' : 'products.show_product')}
            onPress={onChange}
            testID="switch_product_status"
          />
        </View>
        {approved === REFUSED && !!refusal?.reason && <Text bold>{refusal.reason}</Text>}
        <Text kind="d2">{describeState(product, approved)}</Text>
      </View>
      {isVideoBlocked && (
        <View style={[styles.banner, { backgroundColor: colors.errorGround }]}>
          <View style={styles.head}>
            <FontAwesome name="video-camera" size={rem(1)} color={colors.error} />
            <Text bold color={colors.error} style={styles.title}>
              {t('products.video_blocked')}
            </Text>
          </View>
          {!!video.ban_reason && <Text kind="d2">{video.ban_reason}</Text>}
        </View>
      )}
      {product.is_vorly_synchronized && (
        <View style={styles.head}>
          <VorlyPicture width={rem(1.6)} />
          <Text kind="d2">{t('product_fields.vorly_status_active')}</Text>
        </View>
      )}
    </View>
  );
}

function describeState(product: ShownProduct, approved: number): string {
  const refusal = approved === REFUSED && product.not_approved_reason?.description;
  if (refusal) return refusal;
  if (approved !== APPROVED || product.status)
    return findText(`products.moder_status_${approved}_desc`) ?? '';
  if (isSoldOut(product)) return t('product_in_list.not_in_stock');
  const changed = product.catalog_availability?.updated_at;
  const time = changed && dayjs.unix(changed).format('DD.MM.YYYY HH:mm');
  const hidden = time && t('product_in_list.hidden_by_user', { time }).replace('\n', ' ');
  return [t('products.moder_status_2_desc'), hidden].filter(Boolean).join('\n');
}

const styles = StyleSheet.create({
  banners: { gap: spaces.s },
  banner: { gap: spaces.xs, padding: spaces.m, borderRadius: radii.card },
  // The switch is higher than its line.
  head: { zIndex: 1, flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  title: { flex: 1 },
});
