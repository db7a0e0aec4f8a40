import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { findChoice } from '@/store/products/findChoice';
import { fetchProductsFormConsistList } from '@/store/products/productFormActions';
import type { ConsistRow, ProductFieldInfo } from '@/store/products/types';
import { NumberInput } from '@/ui/fields/Input/NumberInput';
import { colors, radii, spaces } from '@/ui/theme/theme';

import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';
import { MeasureRow } from '../measures/MeasureRow';
import { UnitPicker } from '../measures/UnitPicker';
import { AddButton } from './AddButton';
import { RemovableRow } from './RemovableRow';
import { SearchedInput } from './SearchedInput';
import { without, withRow } from './editRows';

interface Props {
  title?: string;
  field: FormField<ConsistRow[]>;
}

/** What the product is made of, and how much of each. */
export function ConsistField({ title, field: { value: rows, setValue, hasError, info } }: Props) {
  const faults = Array.isArray(hasError) ? hasError : [];
  const empty = { name: '', quantity: '', measure: info.measure?.[0]?.id ?? '' };
  return (
    <FieldBlock title={title}>
      {rows.map((row, index) => (
        <Part
          key={index}
          row={row}
          info={info}
          fault={faults.find((fault) => fault.index === index)?.field}
          onChange={(changed) => setValue(withRow(rows, index, changed))}
          onRemove={rows.length > 1 ? () => setValue(without(rows, index)) : undefined}
        />
      ))}
      <AddButton
        title={t('product_fields.compositionAddMore')}
        onPress={() => setValue([...rows, empty])}
        testID="btn_add_consist"
      />
    </FieldBlock>
  );
}

interface PartProps {
  row: ConsistRow;
  info: ProductFieldInfo;
  /** Which of its fields is wrong. */
  fault?: 'name' | 'quantity';
  onChange: (row: ConsistRow) => void;
  onRemove?: () => void;
}

function Part({ row, info, fault, onChange, onRemove }: PartProps) {
  const unit = findChoice(info.measure, row.measure) ?? info.measure?.[0];
  return (
    <View style={styles.part}>
      <RemovableRow name={row.name} onRemove={onRemove}>
        <SearchedInput
          title={info.placeholder}
          value={row.name}
          hasError={fault === 'name'}
          onChange={(name) => onChange({ ...row, name })}
          ask={fetchProductsFormConsistList}
          mostShown={2}
        />
      </RemovableRow>
      <MeasureRow>
        <NumberInput
          hideFocusedError
          title={unit?.placeholder}
          value={String(row.quantity ?? '')}
          onChange={(quantity) => onChange({ ...row, quantity })}
          hasError={fault === 'quantity'}
          layout={styles.quantity}
        />
        <UnitPicker
          units={info.measure}
          value={row.measure}
          onChange={(measure) => onChange({ ...row, measure })}
        />
      </MeasureRow>
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: spaces.s, padding: spaces.s, borderRadius: radii.card, backgroundColor: colors.ground },
  quantity: { flex: 1 },
});
