import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { IMPORTANT_DAY } from '@/store/ordersNew/orderConstants';
import { filterByDay, filterByImportant, filterByStatus } from '@/store/ordersNew/orderFilterActions';
import {
  getOrdersFilterDay,
  getOrdersFilterImportant,
  getOrdersFilterSearch,
  getOrdersFilterStatus,
  hasActiveOrders,
} from '@/store/ordersNew/selectors';
import { isUserFlorist } from '@/store/role/selectors';
import { isShopRegistered } from '@/store/shop/isShopRegistered';
import { getShopModeration, isRegStepsActive } from '@/store/shop/selectors';
import { Text } from '@/ui/texts/Text';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

import { OrdersHeaderBanners } from '../banners/OrdersHeaderBanners';
import { RegStepsBlock } from '../banners/RegStepsBlock';
import { DayTabs } from './DayTabs';
import { FilterChips } from './FilterChips';
import { IMPORTANT_KINDS, statusesOf } from './filters';
import { SearchRow } from './SearchRow';
import { ShopSwitch } from './ShopSwitch';
import { TomorrowBanner } from './TomorrowBanner';

const TOMORROW = 2;
/** A longer title leaves the switch its place in a smaller size. */
const SHORT_TITLE = 8;

/** The top of the shop's list; it scrolls with the cards. */
export function OrdersListHeader() {
  const dispatch = useAppDispatch();
  const isSearching = useAppSelector((state) => getOrdersFilterSearch(state) !== '');
  // A search that is still on shows its field, also when the list opens anew.
  const [showSearch, setShowSearch] = useState(isSearching);
  const { onModeration } = useAppSelector(getShopModeration);

  return (
    <View testID="orders_header" style={styles.header}>
      <View style={styles.top}>
        {showSearch ? (
          <SearchRow onClose={() => setShowSearch(false)} />
        ) : (
          <TopRow onSearch={() => setShowSearch(true)} />
        )}
      </View>
      <OrdersHeaderBanners />
      {!onModeration && <Filters />}
      {useAppSelector(isRegStepsActive) && <RegStepsBlock />}
      <TomorrowBanner onGo={() => dispatch(filterByDay(TOMORROW))} />
    </View>
  );
}

function TopRow({ onSearch }: { onSearch: () => void }) {
  const canSearch = useAppSelector((state) => hasActiveOrders(state) || isShopRegistered(state).length === 0);
  const isFlorist = useAppSelector(isUserFlorist);
  // The marketplace already counts it among those that it looks at, and there is nothing to open yet.
  const isRegistering = useAppSelector(isRegStepsActive);
  const title = t('orders.header_title_florist');
  return (
    <>
      <Text
        role="heading"
        level={1}
        kind={title.length > SHORT_TITLE ? 'h3' : 'h1'}
        numberOfLines={1}
        style={styles.title}
      >
        {title}
      </Text>
      {canSearch && (
        <Touchable
          testID="btn_orders_search"
          aria-label={t('common.search')}
          feedback="fade"
          onPress={onSearch}
          style={styles.search}
        >
          <FontAwesome name="search" size={rem(1)} color={colors.black} />
        </Touchable>
      )}
      {!isFlorist && !isRegistering && <ShopSwitch />}
    </>
  );
}

function Filters() {
  const dispatch = useAppDispatch();
  const day = useAppSelector(getOrdersFilterDay);
  const status = useAppSelector(getOrdersFilterStatus);
  const important = useAppSelector(getOrdersFilterImportant);
  return (
    <>
      <DayTabs active={day} onPress={(chosen) => dispatch(filterByDay(chosen))} />
      {day === IMPORTANT_DAY ? (
        <FilterChips
          key="important"
          filters={IMPORTANT_KINDS}
          active={important}
          onPress={(chosen) => dispatch(filterByImportant(chosen))}
        />
      ) : (
        <FilterChips
          key="status"
          filters={statusesOf(day)}
          active={status}
          onPress={(chosen) => {
            if (chosen !== status) dispatch(filterByStatus(chosen));
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.white },
  top: {
    minHeight: rem(3.2),
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    gap: spaces.s,
    paddingHorizontal: rem(1),
  },
  title: { flexShrink: 0 },
  search: {
    width: sizes.touch,
    height: sizes.touch,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: sizes.touch / 2,
    backgroundColor: colors.ground,
  },
});
