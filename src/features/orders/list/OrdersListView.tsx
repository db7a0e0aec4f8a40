import { useCallback, useEffect, useMemo, useRef, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { TermsChangesBanner } from '@/features/termsChangesAgreement/TermsChangesBanner';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { AfterStart } from '@/ui/states/AfterStart';
import { Button } from '@/ui/buttons/Button';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { LongList, type LongListHandle } from '@/ui/lists/LongList';
import { Screen } from '@/ui/screens/Screen';
import { rem, screen } from '@/ui/theme/theme';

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

const keyOf = ({ id }: OrderRecord) => String(id);

export function OrdersListView(props: Props) {
  const { RowComponent, HeaderComponent, rowHeight, orders, onPressOrder } = props;
  const { isFetching, failedPage, isFirstPage, hasMore, onRefresh, onMore } = props;

  const list = useRef<LongListHandle>(null);
  // The notice pushes its button down, out of sight.
  useEffect(() => {
    if (failedPage > 1) list.current?.toEnd();
  }, [failedPage]);

  const renderRow = useCallback(
    ({ item, index }: { item: OrderRecord; index: number }) => (
      <RowComponent order={item} testID={`order_row_${index}`} onPress={onPressOrder} />
    ),
    [RowComponent, onPressOrder],
  );
  const header = useMemo(
    () => (
      <>
        <HeaderComponent />
        {failedPage === 1 && <FailedLoad onRetry={onRefresh} />}
      </>
    ),
    [HeaderComponent, failedPage, onRefresh],
  );

  return (
    <Screen edges={['top']}>
      <TermsChangesBanner />
      <LongList
        ref={list}
        isOutdated={props.isOutdated}
        data={orders}
        renderItem={renderRow}
        keyExtractor={keyOf}
        rowHeight={rowHeight}
        gap={GAP}
        // The others follow at once; the header and the tabs leave them little room.
        initialNumToRender={Math.floor((screen.height * 0.6) / (rowHeight + GAP))}
        refreshing={isFetching && isFirstPage}
        onRefresh={onRefresh}
        ListHeaderComponent={header}
        ListEmptyComponent={failedPage ? null : <EmptyOrders isFetching={isFetching} />}
        ListFooterComponent={
          hasMore ? (
            <AfterStart>
              <LoadMore isFetching={isFetching} hasFailed={failedPage > 1} onPress={onMore} />
            </AfterStart>
          ) : null
        }
        contentContainerStyle={styles.content}
      />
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
  content: { paddingBottom: rem(1) },
  more: { marginTop: rem(1), marginHorizontal: rem(1) },
});
