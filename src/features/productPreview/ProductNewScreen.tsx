import { StyleSheet, View } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { ProductHeader } from '@/features/productForm/ProductHeader';
import { useAppSelector } from '@/store/hooks';
import { getGroupAndTypeNames } from '@/store/products/selectors';
import { Screen } from '@/ui/screens/Screen';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { FailedScreen } from '@/ui/states/FailedScreen';

import { ProductPreview } from './ProductPreview';
import { useProductPreview } from './useProductPreview';

/** One product of the shop as it stands in the catalogue. */
export function ProductNewScreen() {
  // A link may bring the id as a text, and the store knows numbers.
  const productID = Number(useRouteParams<'ProductNew'>().productID);
  const { push } = useAppNavigation();
  const { product, isLoading, hasFailed, refusal, retry, ...form } = useProductPreview(productID);
  const { id, isAdditional, group = null, type = null } = product;
  const names = useAppSelector((state) => getGroupAndTypeNames(state, group, type));
  return (
    <Screen edges={EDGES}>
      <ProductHeader
        title={t('product_fields.headerTitle')}
        groupName={isAdditional ? t('product.additional') : id ? names.group : ''}
        typeName={isAdditional ? '' : names.type}
        onChange={
          id && !isAdditional && !isLoading
            ? () => push('NewProductType', { mode: 'productPreview', productID })
            : undefined
        }
      />
      {id ? (
        <ProductPreview
          {...form}
          product={{ ...product, id }}
          isLoading={isLoading}
          hasFailed={hasFailed}
          refusal={refusal}
          onRetry={retry}
        />
      ) : hasFailed ? (
        <FailedScreen reason={refusal} onRetry={retry} />
      ) : (
        <View style={styles.loading}>
          <DotsLoader />
        </View>
      )}
    </Screen>
  );
}

const EDGES = ['bottom'] as const;

const styles = StyleSheet.create({ loading: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
