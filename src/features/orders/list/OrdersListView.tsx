import { useCallback, useMemo, type ComponentType } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { t } from '@/core/i18n';
import { TermsChangesBanner } from '@/features/termsChanges/TermsChangesBanner';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { AfterStart } from '@/ui/AfterStart';
import { ButtonKit } from '@/ui/ButtonKit';
import { FailedLoad } from '@/ui/FailedLoad';
import { RefreshControl } from '@/ui/RefreshControl';
import { Screen } from '@/ui/Screen';
import { colors, rem, screen } from '@/ui/theme';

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
  isFirstPage: boolean;
  hasMore: boolean;
  onRefresh: () => void;
  onMore: () => void;
  onPressOrder: (order: OrderRecord) => void;
}

const GAP = rem(0.6667);
/** The sign of a refresh turns below the header, where nothing is pressed. */
const SIGN_TOP = rem(7);

const keyOf = ({ id }: OrderRecord) => String(id);
const Gap = () => <View style={styles.gap} />;

export function OrdersListView(props: Props) {
  const { RowComponent, HeaderComponent, rowHeight, orders, onPressOrder } = props;
  const { isFetching, failedPage, isFirstPage, hasMore, onRefresh, onMore } = props;

  const renderRow = useCallback(
    ({ item, index }: { item: OrderRecord; index: number }) => (
      <RowComponent order={item} testID={`order_row_${index}`} onPress={onPressOrder} />
    ),
    [RowComponent, onPressOrder],
  );
  const getLayout = useCallback(
    (_: unknown, index: number) => ({ length: rowHeight, offset: (rowHeight + GAP) * index, index }),
    [rowHeight],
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
      <FlatList
        data={orders}
        renderItem={renderRow}
        keyExtractor={keyOf}
        getItemLayout={getLayout}
        initialNumToRender={Math.floor(screen.height / (rowHeight + GAP))}
        maxToRenderPerBatch={1}
        updateCellsBatchingPeriod={30}
        windowSize={7}
        removeClippedSubviews={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        refreshControl={
          <RefreshControl
            refreshing={isFetching && isFirstPage}
            onRefresh={onRefresh}
            progressViewOffset={SIGN_TOP}
          />
        }
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={header}
        ListEmptyComponent={failedPage ? null : <EmptyOrders isFetching={isFetching} />}
        ListFooterComponent={
          hasMore ? <LoadMore isFetching={isFetching} hasFailed={failedPage > 1} onPress={onMore} /> : null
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
    <ButtonKit.Basis
      testID="btn_orders_more"
      size={ButtonKit.SIZE.S}
      color={colors.green}
      loading={isFetching}
      loaderColor={colors.white}
      onPress={onPress}
    >
      <ButtonKit.Content centered title={t('orders.load_more')} titleLayout={styles.moreTitle} />
    </ButtonKit.Basis>
  </View>
);

const styles = StyleSheet.create({
  gap: { height: GAP },
  content: { paddingBottom: rem(1) },
  more: { marginTop: rem(1), marginHorizontal: rem(1) },
  moreTitle: { color: colors.white, fontWeight: 'bold' },
});
