import { t } from '@/core/texts/i18n';
import type { Id } from '@/store/products/types';
import { ListPicker } from '@/ui/pickers/ListPicker';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';
import { PullUp } from '@/ui/windows/PullUp';

import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';

interface Props {
  title?: string;
  field: FormField<Id>;
}

/** The place that the product has in the shop, among those that have one. */
export function OrderInListField({ title, field: { value, setValue, info } }: Props) {
  const places = info.values?.length ? info.values.map(String) : ['1'];
  const chosen = String(value || '');
  const holder = info.compliance_list?.[chosen];
  return (
    <FieldBlock title={title} help={PullUp.UID.CREATE_PRODUCT_ORDER_IN_LIST}>
      <ListPicker
        items={[
          { value: '', label: t('product_fields.pick_position') },
          ...places.map((place) => ({ value: place, label: place })),
        ]}
        value={chosen}
        onChange={setValue}
      />
      {!!holder && (
        <Text kind="d2" color={colors.quietText}>
          {t('product_fields.orderInListWarning', {
            currentPosition: chosen,
            product: holder,
            newPosition: Number(chosen) + 1,
          })}
        </Text>
      )}
    </FieldBlock>
  );
}
