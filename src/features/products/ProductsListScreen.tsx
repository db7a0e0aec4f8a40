import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { TabBanners } from '@/features/banners/TabBanners';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { lookAnew } from '@/store/lookAnew';
import { getProductItemsNew, hasFewProducts } from '@/store/products/selectors';
import type { ShownProduct } from '@/store/products/types';
import { getShopModeration, isShopCanUseRentInProducts } from '@/store/shop/selectors';
import * as workFiles from '@/store/unfinished/workFiles';
import type { LongListHandle } from '@/ui/lists/LongList';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { Screen } from '@/ui/screens/Screen';
import { colors, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { BranchButton } from './header/BranchButton';
import { FewProducts } from './header/FewProducts';
import { ProductsBannedWarning } from './header/ProductsBannedWarning';
import { ProductsSearchInput } from './header/ProductsSearchInput';
import { ProductsSortingRow } from './header/ProductsSortingRow';
import { ProductsTitleRow } from './header/ProductsTitleRow';
import { ShopfrontBlock } from './header/ShopfrontBlock';
import { EmptyProducts } from './list/EmptyProducts';
import { openNewProduct } from './list/openNewProduct';
import { CreateBar, ProductsListView } from './list/ProductsListView';
import { showsEverything } from './list/selection';
import { useProductPages } from './list/useProductPages';
import { useStockConfirmation } from './list/useStockConfirmation';
import { BranchPullUp } from './sheets/BranchPullUp';
import { ProductAvailabilityPullUp } from './sheets/ProductAvailabilityPullUp';
import { ProductRecommendationsPullUp } from './sheets/ProductRecommendationsPullUp';
import { ProductsFilterPullUp } from './sheets/ProductsFilterPullUp';
import { ShopfrontPullUp } from './sheets/ShopfrontPullUp';

const { FILIAL, PRODUCTS_FILTER, PRODUCTS_SHOWCASE, PRODUCT_AVAILABILITY, PRODUCT_RECOMMENDATIONS } =
  PullUp.UID;

const NOTHING: ShownProduct[] = [];

/** The shop's products. */
export function ProductsListScreen() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { show } = usePullUp();
  const pages = useProductPages();
  const { selection, select, refresh, retry } = pages;
  const confirmation = useStockConfirmation();
  const products: ShownProduct[] = useAppSelector(getProductItemsNew);
  const canRent = useAppSelector(isShopCanUseRentInProducts);
  const { wasModerationFetched, onModeration } = useAppSelector(getShopModeration);
  const list = useRef<LongListHandle>(null);

  useEffect(() => {
    void dispatch(workFiles.restore());
  }, [dispatch]);

  const [isSearchOpen, setSearchOpen] = useState(false);
  const [stockOf, setStockOf] = useState<ShownProduct>();
  const [advice, setAdvice] = useState<string[]>([]);

  const { search, sorting } = selection;
  const isSearching = isSearchOpen || search !== '';
  const isSmall = useAppSelector(hasFewProducts);
  const hasFew = isSmall && pages.hasAnswer && showsEverything(selection);

  // A shop that hasn't said where it is has no list at all.
  const isEmptyShop = !pages.hasAnswer && !pages.isLoading && products.length === 0;

  const shown = useMemo(() => {
    if (!isSearching) return products;
    if (!search) return NOTHING;
    const typed = search.trim().toLowerCase();
    // The server doesn't know the drafts.
    return products.filter(({ isTemporary, name }) => !isTemporary || name?.toLowerCase().includes(typed));
  }, [products, isSearching, search]);

  const find = (text: string) => select({ sorting, search: text });
  const create = useCallback(() => dispatch(openNewProduct()), [dispatch]);
  const rent = useCallback(() => navigate('ProductsRent'), [navigate]);
  const openProduct = useCallback(
    ({ id, isTemporary, isReal }: ShownProduct) => {
      if (!id) return;
      Keyboard.dismiss();
      if (!isTemporary) {
        navigate('ProductNew', { productID: id });
        return;
      }
      const openDraft = () => navigate('NewProductEditForm', { productID: id, isProductTemporary: !isReal });
      void dispatch(workFiles.restore()).then(openDraft);
    },
    [dispatch, navigate],
  );
  const openStock = useCallback(
    (product: ShownProduct) => {
      setStockOf(product);
      show(PRODUCT_AVAILABILITY);
      // Some may have been sold since the list was read.
      if (product.id) void dispatch(lookAnew('item', product.id));
    },
    [dispatch, show],
  );
  const openAdvice = useCallback(
    (keys: string[]) => {
      setAdvice(keys);
      show(PRODUCT_RECOMMENDATIONS);
    },
    [show],
  );

  const hasShopfront = Boolean(wasModerationFetched && !onModeration);
  const hasFailedFirst = pages.failedPage === 1;
  const header = useMemo(
    () => (
      <View style={styles.header}>
        {!isSearching && (
          <>
            <ProductsTitleRow onSearch={() => setSearchOpen(true)} onRent={rent} showRentNavBtn={canRent} />
            <BranchButton onPress={() => show(FILIAL)} />
            {hasFew && <FewProducts onAdd={create} />}
            {!hasFew && hasShopfront && <ShopfrontBlock onModalShow={() => show(PRODUCTS_SHOWCASE)} />}
            {!hasFew && <ProductsSortingRow currentSorting={sorting} onPress={() => show(PRODUCTS_FILTER)} />}
            <ProductsBannedWarning />
          </>
        )}
        {hasFailedFirst && <FailedLoad onRetry={retry} layout={styles.failed} />}
      </View>
    ),
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [isSearching, canRent, hasFew, isEmptyShop, hasShopfront, hasFailedFirst, sorting, rent, create, show],
  );

  return (
    <Screen edges={EDGES} style={!isSearching && styles.ground}>
      <TabBanners />
      {isSearching && (
        <ProductsSearchInput value={search} onChange={find} onEnd={() => setSearchOpen(false)} />
      )}
      <ProductsListView
        ref={list}
        products={shown}
        header={header}
        empty={
          hasFailedFirst || (isSearching && !search) ? null : (
            <EmptyProducts
              isComing={pages.isLoading}
              isSearch={search !== ''}
              isFiltered={!showsEverything(selection)}
              canRent={canRent}
              onShowAll={() => {
                find('');
                Keyboard.dismiss();
              }}
            />
          )
        }
        isRefreshing={pages.isLoading && pages.isFirstPage && pages.hasAnswer}
        isLoadingMore={pages.isLoading && !pages.isFirstPage}
        hasFailed={pages.failedPage > 1}
        isOutdated={pages.isOutdated}
        onRefresh={refresh}
        onRetry={retry}
        onMore={
          pages.isLoading
            ? undefined
            : () => {
                confirmation.send();
                pages.fetchMore();
              }
        }
        onShown={confirmation.onShown}
        onMoved={confirmation.onMoved}
        onPress={openProduct}
        onStock={openStock}
        onRecommendations={openAdvice}
      />
      {!isSearching && (
        <CreateBar
          canRent={canRent && products.length === 0 && !pages.isLoading && !pages.failedPage}
          onRent={rent}
          onCreate={create}
        />
      )}
      <ProductsFilterPullUp
        selection={selection}
        onApply={(chosen) => {
          list.current?.toStart();
          select({ ...selection, ...chosen });
        }}
      />
      <ProductAvailabilityPullUp openedFor={stockOf} />
      <ProductRecommendationsPullUp recommendations={advice} />
      <ShopfrontPullUp />
      <BranchPullUp />
    </Screen>
  );
}

const EDGES = ['top'] as const;

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.ground },
  header: { gap: spaces.s, paddingHorizontal: spaces.l, paddingBottom: spaces.s },
  failed: { marginHorizontal: 0, marginBottom: 0 },
});
