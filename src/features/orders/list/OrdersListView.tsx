import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  type ComponentType,
} from 'react';
import { StyleSheet, View, type FlatList, type ViewProps } from 'react-native';

import { t } from '@/core/texts/i18n';
import { TermsChangesBanner } from '@/features/termsChangesAgreement/TermsChangesBanner';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { AfterStart } from '@/ui/states/AfterStart';
import { Button } from '@/ui/buttons/Button';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { LongList } from '@/ui/lists/LongList';
import { RefreshControl } from '@/ui/gestures/RefreshControl';
import { Screen } from '@/ui/screens/Screen';
import { rem, screen } from '@/ui/theme/theme';
import { useLasting } from '@/ui/time/useLasting';

import { ListSheets } from '../sheets/ListSheets';
import { EmptyOrders } from './EmptyOrders';
import type { OrderRowProps } from './OrderRowProps';

interface Props {
  RowComponent: ComponentType<OrderRowProps>;
  HeaderComponent: ComponentType;
  /** Of every row: the list knows where each one lies without drawing it. */
  rowHeight: number;
  orders: OrderRecord[];
  isFetching: boolean;
  /** The page that was asked for last and didn't come; 0 when all is well. */
  failedPage: number;
  /** The orders are those of a filter that the user has left. */
  isOutdated: boolean;
  isFirstPage: boolean;
  hasMore: boolean;
  onRefresh: () => void;
  onMore: () => void;
  onPressOrder: (order: OrderRecord) => void;
}

const GAP = rem(0.6667);
/** Where the sign of a refresh turns before the header has a height, and the lowest place where it is seen. */
const FIRST_SIGN = rem(16);
const LOWEST_SIGN = screen.height * 0.6;
/** A quick answer comes without a flicker. */
const PATIENCE = 250;

const Outdated = createContext(false);

/** The place of a row. Orders that the chosen filter doesn't ask for fade until its own have come. */
function Cell({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[style, useContext(Outdated) && styles.outdated]} />;
}

const keyOf = ({ id }: OrderRecord) => String(id);

export function OrdersListView(props: Props) {
  const { RowComponent, HeaderComponent, rowHeight, orders, onPressOrder } = props;
  const { isFetching, failedPage, isFirstPage, hasMore, onRefresh, onMore } = props;
  const isOutdated = useLasting(props.isOutdated, PATIENCE);
  const isRefreshing = isFetching && isFirstPage;
  const headerHeight = useRef(0);
  const [signTop, setSignTop] = useState(0);
  // The sign of a refresh turns over the first order, not over what can be pressed in the header.
  useLayoutEffect(() => {
    if (isRefreshing) setSignTop(Math.min(headerHeight.current, LOWEST_SIGN));
  }, [isRefreshing]);

  const list = useRef<FlatList<OrderRecord>>(null);
  // The notice pushes its button down, out of sight.
  useEffect(() => {
    if (failedPage > 1) list.current?.scrollToEnd();
  }, [failedPage]);

  const renderRow = useCallback(
    ({ item, index }: { item: OrderRecord; index: number }) => (
      <RowComponent order={item} testID={`order_row_${index}`} onPress={onPressOrder} />
    ),
    [RowComponent, onPressOrder],
  );
  const header = useMemo(
    () => (
      <View onLayout={({ nativeEvent }) => (headerHeight.current = nativeEvent.layout.height)}>
        <HeaderComponent />
        {failedPage === 1 && <FailedLoad onRetry={onRefresh} />}
      </View>
    ),
    [HeaderComponent, failedPage, onRefresh],
  );

  return (
    <Screen edges={['top']}>
      <TermsChangesBanner />
      <Outdated value={isOutdated}>
        <LongList
          ref={list}
          CellRendererComponent={Cell}
          data={orders}
          renderItem={renderRow}
          keyExtractor={keyOf}
          rowHeight={rowHeight}
          gap={GAP}
          refreshControl={
            <RefreshControl
              refreshing={isRefreshing}
              onRefresh={onRefresh}
              progressViewOffset={signTop || FIRST_SIGN}
            />
          }
          ListHeaderComponent={header}
          ListEmptyComponent={failedPage ? null : <EmptyOrders isFetching={isFetching} />}
          ListFooterComponent={
            hasMore ? <LoadMore isFetching={isFetching} hasFailed={failedPage > 1} onPress={onMore} /> : null
          }
          contentContainerStyle={styles.content}
        />
      </Outdated>
      <AfterStart>
        <ListSheets />
      </AfterStart>
    </Screen>
  );
}

interface LoadMoreProps {
  isFetching: boolean;
  hasFailed: boolean;
  onPress: () => void;
}

const LoadMore = ({ isFetching, hasFailed, onPress }: LoadMoreProps) => (
  <View style={styles.more}>
    {hasFailed && <FailedLoad />}
    <Button
      size="S"
      title={t('orders.load_more')}
      testID="btn_orders_more"
      loading={isFetching}
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({
  outdated: { opacity: 0.35 },
  content: { paddingBottom: rem(1) },
  more: { marginTop: rem(1), marginHorizontal: rem(1) },
});
