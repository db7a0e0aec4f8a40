import { t } from '@/core/texts/i18n';
import { fetchProductFormFillingList } from '@/store/products/productFormActions';
import type { Id, ProductFieldGroup } from '@/store/products/types';

import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';
import { AddButton } from './AddButton';
import { RemovableRow } from './RemovableRow';
import { SearchedInput } from './SearchedInput';
import { without, withRow } from './editRows';

interface Props {
  group: ProductFieldGroup;
  field: FormField<string[]>;
  /** What kind of product it is: cakes have other fillings than chocolates. */
  rangeType: Id;
}

const MOST = 10;

/** What a customer can choose from when ordering. */
export function FillingField({ group, field: { value: rows, setValue, info }, rangeType }: Props) {
  const remove = (index: number) => setValue(rows.length > 1 ? without(rows, index) : ['']);
  return (
    <FieldBlock title={group.title} text={group.description}>
      {rows.map((row, index) => (
        <RemovableRow
          key={index}
          name={row}
          onRemove={rows.length > 1 || row ? () => remove(index) : undefined}
        >
          <SearchedInput
            title={info.placeholder}
            value={row}
            onChange={(name) => setValue(withRow(rows, index, name))}
            ask={(text) => fetchProductFormFillingList(text, rangeType)}
            mostShown={3}
          />
        </RemovableRow>
      ))}
      {rows.length < MOST && (
        <AddButton
          title={t('product_fields.filling_options_add_btn')}
          onPress={() => setValue([...rows, ''])}
          testID="btn_add_filling"
        />
      )}
    </FieldBlock>
  );
}
