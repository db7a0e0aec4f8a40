import { useCallback, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { lookAgain } from '@/store/changes/lookAgain';
import { useSending } from '@/store/changes/useSending';
import { useAppSelector } from '@/store/hooks';
import { fetchOrders } from '@/store/merch/merchActions';
import { newOrder } from '@/store/merch/orderChanges';
import {
  getMerchOrdersList,
  getMerchOrdersListPage,
  isMerchOrdersListFetching,
} from '@/store/merch/selectors';
import { tellUnsaved } from '@/store/merch/tellUnsaved';
import type { MerchOrder } from '@/store/merch/types';
import { isRussiaCountry } from '@/store/shop/countrySelectors';
import { useLoading } from '@/store/useLoading';
import { Button } from '@/ui/buttons/Button';
import { RefreshControl } from '@/ui/gestures/RefreshControl';
import { Screen } from '@/ui/screens/Screen';
import { BottomBar } from '@/ui/sections/BottomBar';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { UnsureChange } from '@/ui/states/UnsureChange';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { GiftBox } from './GiftBox';
import { MerchOrderRow } from './MerchOrderRow';

const keyOf = ({ id }: MerchOrder) => String(id);

/** What the shop has ordered from the marketplace, and the way to a new order. */
export function MerchOrdersListScreen() {
  const { navigate } = useAppNavigation();
  // Elsewhere parcels come in other ways, of which the form tells.
  const isRussia = useAppSelector(isRussiaCountry);
  const orders = useAppSelector(getMerchOrdersList);
  const lastPage = useAppSelector(getMerchOrdersListPage);
  const isFetching = useAppSelector(isMerchOrdersListFetching);
  const [page, setPage] = useState(1);
  const { isLoading, hasFailed, retry } = useLoading(fetchOrders(page), { about: page });

  /** What is known is shown meanwhile, so only a pull asks for a sign. */
  const [isPulled, setPulled] = useState(false);

  // A list without rows has no end, and a failure is tried again by its own button.
  const canGoOn = orders.length > 0 && !isFetching && !isLoading && !hasFailed;
  const ask = (wanted: number) => {
    if (wanted === page) void retry();
    else setPage(wanted);
  };
  // Whoever has left an order on its way sees here what became of it.
  const { isBusy, isUnsure } = useSending(newOrder, {
    onEnd: (ending) => (ending.status === 'done' ? ask(1) : tellUnsaved(ending)),
  });
  const open = useCallback((id: number) => navigate('MerchOrderItem', { id }), [navigate]);
  const renderRow = useCallback(
    ({ item }: { item: MerchOrder }) => <MerchOrderRow order={item} onPress={open} />,
    [open],
  );
  const lookAnew = () => {
    if (hasFailed) void retry();
    lookAgain();
  };
  const Failure = isUnsure ? UnsureChange : FailedLoad;
  const failure = (hasFailed || isUnsure) && <Failure onRetry={lookAnew} layout={styles.failure} />;

  return (
    <Screen edges={EDGES}>
      <FlatList
        data={orders}
        keyExtractor={keyOf}
        renderItem={renderRow}
        refreshControl={
          <RefreshControl
            refreshing={isPulled && isLoading && page === 1}
            onRefresh={() => {
              setPulled(true);
              ask(1);
            }}
          />
        }
        // Absent while rows are on their way: whoever waits there is told of when they have come.
        onEndReached={canGoOn ? () => ask(lastPage + 1) : undefined}
        ListHeaderComponent={
          <View style={styles.head}>
            <Text kind="h1" role="heading">
              {t('profile.order_merch.title')}
            </Text>
            <Text color={colors.quietText}>
              {t('profile.order_merch.about_1_text')}
              {isRussia && `\n${t('profile.order_merch.about_2_text')}`}
            </Text>
            {page === 1 && failure}
          </View>
        }
        ListEmptyComponent={
          hasFailed ? null : isLoading ? (
            <DotsLoader layout={styles.loader} />
          ) : (
            <EmptyState
              picture={<GiftBox width={rem(10)} />}
              title={t('profile.order_merch.empty_state.title')}
              text={t('profile.order_merch.empty_state.subtitle')}
            />
          )
        }
        ListFooterComponent={page > 1 && failure ? failure : null}
        contentContainerStyle={styles.content}
      />
      <BottomBar style={styles.foot}>
        <Button
          title={t('profile.order_merch.new_btn')}
          loading={isBusy}
          onPress={() => navigate('MerchItemsList')}
          testID="btn_merch_new"
        />
      </BottomBar>
    </Screen>
  );
}

/** The header keeps clear of the top. */
const EDGES = ['bottom'] as const;

const styles = StyleSheet.create({
  content: { paddingHorizontal: spaces.l, paddingBottom: spaces.l },
  head: { gap: spaces.s, paddingTop: spaces.s, paddingBottom: spaces.m },
  failure: { marginHorizontal: 0, marginTop: spaces.m, marginBottom: 0 },
  loader: { alignSelf: 'center', marginTop: rem(4) },
  foot: { flexDirection: 'column' },
});
