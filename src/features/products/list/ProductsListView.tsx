import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useCallback, useState, type ReactElement, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import type { ShownProduct } from '@/store/products/types';
import { isShopClosed } from '@/store/shop/selectors';
import { Button } from '@/ui/buttons/Button';
import { LongList, type LongListHandle } from '@/ui/lists/LongList';
import { BottomBar } from '@/ui/sections/BottomBar';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';

import { ProductsBannedWarning } from '../header/ProductsBannedWarning';
import { heightOf, ProductRow } from '../row/ProductRow';

export interface RowActions {
  onPress: (product: ShownProduct) => void;
  onStock: (product: ShownProduct) => void;
  onRecommendations: (keys: string[]) => void;
}

interface Props extends RowActions {
  ref?: Ref<LongListHandle>;
  products: ShownProduct[];
  header: ReactElement | null;
  empty: ReactElement | null;
  isRefreshing: boolean;
  isLoadingMore: boolean;
  /** A further page that didn't come. */
  hasFailed: boolean;
  isOutdated: boolean;
  onRefresh: () => void;
  onRetry: () => void;
  /** Absent while products are on their way. */
  onMore?: () => void;
  /** Tells which products are on the screen. */
  onShown: (products: ShownProduct[]) => void;
  onMoved: () => void;
}

const GAP = rem(0.6667);
/** From here on the notice of a hidden shop has left the screen with the header. */
const WARNED = rem(11.4);

const keyOf = ({ id, isTemporary }: ShownProduct) => `${isTemporary ? 'draft ' : ''}${id}`;

export function ProductsListView({ ref, ...props }: Props) {
  const { products, onPress, onStock, onRecommendations, onShown, onMoved } = props;
  const isClosed = Boolean(useAppSelector(isShopClosed));
  const [isBelow, setBelow] = useState(false);

  const renderRow = useCallback(
    ({ item, index }: { item: ShownProduct; index: number }) => (
      <ProductRow
        product={item}
        isShopClosed={isClosed}
        onPress={onPress}
        onStock={onStock}
        onRecommendations={onRecommendations}
        testID={`product_row_${index}`}
      />
    ),
    [isClosed, onPress, onStock, onRecommendations],
  );
  const scroll = (top: number) => {
    setBelow(top > WARNED);
    if (top > 0) onMoved();
  };

  return (
    <View style={styles.list}>
      <LongList
        ref={ref}
        testID="products_list"
        data={products}
        renderItem={renderRow}
        keyExtractor={keyOf}
        rowHeight={heightOf}
        gap={GAP}
        isOutdated={props.isOutdated}
        refreshing={props.isRefreshing}
        onRefresh={props.onRefresh}
        onScroll={scroll}
        onEndReached={props.onMore}
        onEndReachedThreshold={0.2}
        onShown={onShown}
        ListHeaderComponent={props.header}
        ListEmptyComponent={props.empty}
        ListFooterComponent={
          <View style={styles.foot}>
            {props.isLoadingMore && <DotsLoader layout={styles.more} />}
            {props.hasFailed && <FailedLoad onRetry={props.onRetry} />}
          </View>
        }
      />
      {isBelow && <ProductsBannedWarning layout={styles.warning} />}
    </View>
  );
}

interface CreateBarProps {
  canRent: boolean;
  onRent: () => void;
  onCreate: () => void;
}

/** What one does most often, within the thumb's reach. */
export const CreateBar = ({ canRent, onRent, onCreate }: CreateBarProps) => (
  <BottomBar style={styles.bar}>
    {canRent && (
      <Button
        kind="outlined"
        height={HEIGHT}
        icon={<FontAwesome name="shopping-basket" size={rem(1)} color={colors.greenText} />}
        title={t('products.rent_btn')}
        onPress={onRent}
        layout={styles.button}
        testID="btn_products_rent_item"
      />
    )}
    <Button
      height={HEIGHT}
      icon={<FontAwesome name="plus" size={rem(1)} color={colors.white} />}
      title={t('product_in_list.create')}
      onPress={onCreate}
      layout={styles.button}
      testID="btn_products_create"
    />
  </BottomBar>
);

const HEIGHT = Math.max(sizes.touch, rem(2.4));

const styles = StyleSheet.create({
  list: { flex: 1 },
  more: { alignSelf: 'center' },
  foot: { minHeight: spaces.l, paddingTop: spaces.l },
  warning: { position: 'absolute', top: 0, left: spaces.l, right: spaces.l },
  bar: { paddingVertical: spaces.xs },
  button: { flexGrow: 1, flexShrink: 1 },
});
