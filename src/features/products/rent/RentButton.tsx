import FontAwesome from '@expo/vector-icons/FontAwesome';

import { t } from '@/core/texts/i18n';
import { tellEnding } from '@/store/changes/changeActions';
import { useSending } from '@/store/changes/useSending';
import { rental } from '@/store/products/rental';
import type { RentItem } from '@/store/products/types';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { colors, rem } from '@/ui/theme/theme';

type Props = Pick<ButtonProps, 'kind' | 'height' | 'layout' | 'paddingHorizontal'> & {
  item: RentItem;
};

/** Takes an offer into the shop's own products. */
export function RentButton({ item: { id, rented }, kind, ...look }: Props) {
  const { isBusy, send } = useSending(rental, { about: id, onEnd: tellEnding });
  return (
    <Button
      {...look}
      kind={rented && kind === 'outlined' ? 'quiet' : kind}
      disabledColor={kind === 'outlined' ? undefined : colors.disabledGround}
      disabled={rented}
      loading={isBusy}
      icon={rented && <FontAwesome name="check" size={rem(0.9)} color={colors.quietText} />}
      title={t(rented ? 'distribution.rented' : 'products.rent_btn')}
      titleLayout={rented && { color: colors.quietText }}
      onPress={() => void send(id)}
      testID={`btn_rent_${id}`}
    />
  );
}
