import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useState } from 'react';

import { t } from '@/core/texts/i18n';
import { rentProduct } from '@/store/products/rentActions';
import type { RentItem } from '@/store/products/types';
import { useRequest } from '@/store/useRequest';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { colors, rem } from '@/ui/theme/theme';

type Props = Pick<ButtonProps, 'kind' | 'height' | 'layout' | 'paddingHorizontal'> & {
  item: RentItem;
};

/** Takes an offer into the shop's own products. */
export function RentButton({ item: { id, rented }, kind, ...look }: Props) {
  const send = useRequest();
  const [isSending, setSending] = useState(false);
  const rent = async () => {
    setSending(true);
    await send(rentProduct(id));
    setSending(false);
  };
  return (
    <Button
      {...look}
      kind={rented && kind === 'outlined' ? 'quiet' : kind}
      disabledColor={kind === 'outlined' ? undefined : colors.disabledGround}
      disabled={rented}
      loading={isSending}
      icon={rented && <FontAwesome name="check" size={rem(0.9)} color={colors.quietText} />}
      title={t(rented ? 'distribution.rented' : 'products.rent_btn')}
      titleLayout={rented && { color: colors.quietText }}
      onPress={() => void rent()}
      testID={`btn_rent_${id}`}
    />
  );
}
