import { useState } from 'react';
import { View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { getAvailableProductsFilters } from '@/store/products/selectors';
import { CheckRow } from '@/ui/fields/CheckRow';
import { Segments } from '@/ui/fields/Segments';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { toggleFilter, toggleSorting, type Selection } from '../list/selection';

interface Props {
  /** What holds for the list. */
  selection: Selection;
  onApply: (chosen: Pick<Selection, 'sorting' | 'filters'>) => void;
}

const { PRODUCTS_FILTER } = PullUp.UID;

/** The order of the list and what it is narrowed to. Nothing changes before it is confirmed. */
export function ProductsFilterPullUp({ selection, onApply }: Props) {
  const pullUp = usePullUp();
  const filters = useAppSelector(getAvailableProductsFilters);
  const available = filters.map(({ value }) => value);
  /** What has been chosen here and not been confirmed; nothing while the sheet is closed. */
  const [chosen, setChosen] = useState<Partial<Pick<Selection, 'sorting' | 'filters'>>>({});
  const [offered, setOffered] = useState(available.length);
  if (offered !== available.length) {
    setOffered(available.length);
    setChosen({ ...chosen, filters: undefined });
  }
  const sorting = chosen.sorting ?? selection.sorting;
  const ticked = chosen.filters ?? selection.filters ?? available;

  const titleOf = (type: string, title: string) =>
    type === sorting.type ? `${title}\u00a0${sorting.biggestFirst ? '↓' : '↑'}` : title;

  return (
    <PullUp.Component
      fillAll
      isFilled
      uid={PRODUCTS_FILTER}
      submitTitle={t('filter_modal.apply')}
      submitTestID="btn_filters_apply"
      onHide={() => setChosen({})}
      onSubmit={() => {
        onApply({ sorting, filters: chosen.filters ?? selection.filters });
        setChosen({});
        void pullUp.hide(PRODUCTS_FILTER);
      }}
    >
      <PullUp.Page title={t('products.filtration')}>
        <Segments
          label={t('product_in_list.sorting')}
          items={[
            { value: 'id', title: titleOf('id', t('filter_modal.by_date')) },
            { value: 'rating', title: titleOf('rating', t('filter_modal.by_rating')) },
          ]}
          value={sorting.type}
          onChange={(type) => setChosen({ ...chosen, sorting: toggleSorting(sorting, type) })}
          testID="btn_sorting"
        />
        <View>
          {filters.map(({ value, title }, index) => (
            <CheckRow
              key={value}
              title={title}
              checked={ticked.includes(value)}
              hasLine={index < filters.length - 1}
              onPress={() => setChosen({ ...chosen, filters: toggleFilter(ticked, value, available) })}
              testID={`check_filter_${value}`}
            />
          ))}
        </View>
      </PullUp.Page>
    </PullUp.Component>
  );
}
