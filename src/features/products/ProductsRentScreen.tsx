import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { didSucceed } from '@/core/request/envelope';
import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { fetchRentAdditional, fetchRentData } from '@/store/products/rentActions';
import {
  getProductsRentData,
  getProductsRentFilters,
  isProductsRentAdditionalFetching,
} from '@/store/products/selectors';
import type { RentItem } from '@/store/products/types';
import { shouldSHowRentInitialModal } from '@/store/rentInitialModal/selectors';
import { useLoading } from '@/store/useLoading';
import { useRequest } from '@/store/useRequest';
import { Chips } from '@/ui/fields/Chips';
import { LongList } from '@/ui/lists/LongList';
import { Bouquet } from '@/ui/pictures/Bouquet';
import { Scene } from '@/ui/pictures/Scene';
import { Screen } from '@/ui/screens/Screen';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { rem, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { RentInitialPullUp } from './rent/RentInitialPullUp';
import { RentItemRow, ROW_HEIGHT } from './rent/RentItemRow';

const keyOf = ({ id }: RentItem, index: number) => `${id} ${index}`;

const renderRow = ({ item, index }: { item: RentItem; index: number }) => (
  <RentItemRow item={item} testID={`rent_row_${index}`} />
);

/** Finished product cards that a shop may sell as its own. */
export function ProductsRentScreen() {
  useScreenHeader({ title: t('distribution.nav_rental') });
  const filters = useAppSelector(getProductsRentFilters);
  const { items } = useAppSelector(getProductsRentData);
  const [activeFilter, setActiveFilter] = useState('');
  /** Why the list is loaded: the rows of another filter fade, and who pulls sees that it turns. */
  const [cause, setCause] = useState<'open' | 'filter' | 'pull'>('open');
  // Its first page would take the place of all that have come.
  const { isLoading, hasFailed, retry } = useLoading(fetchRentData(activeFilter), {
    about: activeFilter,
    isOnce: true,
  });
  const further = useFurtherOffers(activeFilter, isLoading);
  useIntroduction(isLoading);

  const choose = useCallback((value: string) => {
    setCause('filter');
    setActiveFilter((active) => (value === active ? '' : value));
  }, []);
  const refresh = useCallback(() => {
    setCause('pull');
    void retry();
  }, [retry]);

  const header = useMemo(
    () => (
      <View>
        <Chips
          items={filters.map(({ id, name }) => ({ value: id, title: name }))}
          value={activeFilter}
          onPress={choose}
          testID="btn_rent_filter"
        />
        {hasFailed && <FailedLoad onRetry={refresh} />}
      </View>
    ),
    [filters, activeFilter, choose, hasFailed, refresh],
  );

  return (
    <Screen edges={EDGES}>
      <LongList
        data={items}
        renderItem={renderRow}
        keyExtractor={keyOf}
        rowHeight={ROW_HEIGHT}
        gap={rem(0.6667)}
        isOutdated={isLoading && cause === 'filter'}
        refreshing={isLoading && cause === 'pull'}
        onRefresh={refresh}
        onEndReached={further.load}
        onEndReachedThreshold={0.2}
        ListHeaderComponent={header}
        ListEmptyComponent={
          isLoading ? (
            <DotsLoader layout={styles.loader} />
          ) : activeFilter && !hasFailed ? (
            <EmptyState
              picture={
                <Scene width={rem(9)}>
                  <Bouquet x={72} y={50} scale={1.2} />
                </Scene>
              }
              title={t('products.rent.filter_empty_title')}
              text={t('products.rent.filter_empty_text')}
              button={{ title: t('products.rent.filter_empty_btn'), onPress: () => choose(activeFilter) }}
            />
          ) : null
        }
        ListFooterComponent={
          <View style={styles.foot}>
            {further.isLoading && <DotsLoader layout={styles.more} />}
            {further.hasFailed && <FailedLoad onRetry={further.retry} />}
          </View>
        }
      />
      <RentInitialPullUp />
    </Screen>
  );
}

/** The pages behind the first one. */
function useFurtherOffers(filter: string, isFirstLoading: boolean) {
  const send = useRequest(QUIET);
  const { items, isFull } = useAppSelector(getProductsRentData);
  const isLoading = useAppSelector(isProductsRentAdditionalFetching);
  /** Of which filter a page is missing. */
  const [failed, setFailed] = useState<string>();
  const hasFailed = failed === filter && !isFirstLoading;

  const retry = async () => {
    setFailed(undefined);
    const outcome = await send(fetchRentAdditional(filter, items.length));
    if (!didSucceed(outcome)) setFailed(filter);
  };
  return {
    isLoading,
    hasFailed,
    retry: () => void retry(),
    load: isFull || isLoading || isFirstLoading || hasFailed ? undefined : () => void retry(),
  };
}

/** Whoever hasn't been told what renting is gets it told once the offers have come. */
function useIntroduction(isLoading: boolean) {
  const { show } = usePullUp();
  const isDue = useAppSelector(shouldSHowRentInitialModal);
  const isFocused = useIsFocused();
  const introduce = useEffectEvent(() => {
    if (isDue && isFocused) show(PullUp.UID.PRODUCTS_RENT_INITIAL);
  });
  useEffect(() => {
    if (!isLoading) introduce();
  }, [isLoading]);
}

const QUIET = { isQuiet: true };
const EDGES = ['bottom'] as const;

const styles = StyleSheet.create({
  loader: { alignSelf: 'center', marginTop: rem(4) },
  more: { alignSelf: 'center' },
  foot: { minHeight: rem(3), paddingTop: spaces.l },
});
