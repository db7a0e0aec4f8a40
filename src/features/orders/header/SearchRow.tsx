import { StyleSheet } from 'react-native';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import * as orderFilterActions from '@/store/ordersNew/orderFilterActions';
import { getOrdersFilterSearch } from '@/store/ordersNew/selectors';
import { Input } from '@/ui/fields/Input';
import { spaces } from '@/ui/theme/theme';

/** Finds orders while their number is being typed. */
export function SearchRow({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const text = useAppSelector(getOrdersFilterSearch);
  // A search starts from all orders, so one that was only opened and closed must not count as one.
  const find = (typed: string) => {
    if (typed !== text) dispatch(orderFilterActions.search(typed));
  };
  return (
    <Input.Search
      autoFocus
      forceClearBtn
      testID="input_orders_search"
      value={text}
      onChange={find}
      onClear={onClose}
      layout={styles.field}
    />
  );
}

const styles = StyleSheet.create({
  field: { flex: 1, marginVertical: spaces.xs },
});
