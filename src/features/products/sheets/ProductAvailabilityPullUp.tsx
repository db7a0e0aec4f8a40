import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { getOpenChange } from '@/store/changes/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { countProduct, productStep } from '@/store/products/productStep';
import { MAX_STOCK_DIGITS } from '@/store/products/productConstants';
import { getProductById } from '@/store/products/selectors';
import type { ShownProduct } from '@/store/products/types';
import { AmountInput } from '@/ui/fields/Input/AmountInput';
import { Photo } from '@/ui/photos/Photo';
import { Text } from '@/ui/texts/Text';
import { radii, rem, spaces } from '@/ui/theme/theme';
import { PullUp } from '@/ui/windows/PullUp';

import { isStockCount } from './isStockCount';

interface Props {
  /** The product that the sheet was opened for last. */
  openedFor?: ShownProduct;
}

const { PRODUCT_AVAILABILITY } = PullUp.UID;

/** How many of a product there are, also when some are sold while one looks. */
export function ProductAvailabilityPullUp({ openedFor }: Props) {
  const dispatch = useAppDispatch();
  const listed = useAppSelector((state) => getProductById(state, openedFor?.id));
  // It may have left the list meanwhile.
  const data = listed.id ? listed : openedFor;
  const isSending = useAppSelector((state) => !!getOpenChange(state, productStep, data?.id));
  const [typed, setTyped] = useState<string>();
  const value = typed ?? String(data?.availability_count ?? '');
  const photo = data?.images?.[0]?.path;

  const submit = async (hide: () => Promise<void>) => {
    if (!data?.id) return;
    await dispatch(countProduct(data.id, value.trim()));
    await hide();
  };
  return (
    <PullUp.Component
      fillAll
      uid={PRODUCT_AVAILABILITY}
      isFilled={isStockCount(value)}
      isFetching={isSending}
      extraScrollHeight={rem(2)}
      submitTitle={t('common.confirm')}
      submitTestID="btn_stock_confirm"
      onSubmit={(hide) => void submit(hide)}
      onHide={() => setTyped(undefined)}
    >
      <PullUp.Page title={t('product.availability')}>
        <View style={styles.product}>
          {!!photo && <Photo sign="mark" uri={photo} style={styles.photo} />}
          <Text bold style={styles.name}>
            {data?.name}
          </Text>
        </View>
        <AmountInput
          title={t('product.availability_count')}
          maxLength={MAX_STOCK_DIGITS}
          value={value}
          hasError={!isStockCount(value)}
          onChange={setTyped}
          testID="input_stock"
        />
      </PullUp.Page>
    </PullUp.Component>
  );
}

const PHOTO = rem(7);

const styles = StyleSheet.create({
  product: { flexDirection: 'row', alignItems: 'center', gap: spaces.l },
  photo: { width: PHOTO, height: PHOTO, borderRadius: radii.card },
  name: { flex: 1 },
});
