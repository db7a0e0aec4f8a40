import { useState } from 'react';

import { t } from '@/core/texts/i18n';
import { MAX_STOCK_DIGITS } from '@/store/products/productConstants';
import type { Choice, Id, MeasureValue } from '@/store/products/types';
import { AmountInput } from '@/ui/fields/Input/AmountInput';
import { RadioList } from '@/ui/fields/RadioList';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';

import { useFormState } from '../../form/useFormState';
import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';
import { describeReadyDay } from './describeReadyDay';
import { MeasureField } from './MeasureField';
import { beginStock, settleStock } from './stockQuestion';

interface Props {
  title?: string;
  count: FormField<string>;
  /** How long making it takes. A ready-made product has no such field. */
  time?: FormField<MeasureValue>;
  /** Customers may be buying it at this moment. */
  isOnSale: boolean;
}

const MODE = { ONE: 1, COUNT: 2, ORDERED: 3 };

function findMode(count: Props['count'], time: Props['time']) {
  if (time?.value.val) return MODE.ORDERED;
  return Number(count.value) === 1 ? MODE.ONE : MODE.COUNT;
}

/** Whether the product is there once, several times, or made when it is ordered. */
export function AvailabilityField({ title, count, time, isOnSale }: Props) {
  const form = useFormState();
  const [mode, setMode] = useState(() => findMode(count, time));
  const modes = (count.info.values ?? []) as Choice[];

  const choose = (next: Id) => {
    if (Number(next) === mode) return;
    setMode(Number(next));
    count.setValue(Number(next) === MODE.ONE ? '1' : '');
    if (!time || !modes.some(({ id }) => Number(id) === MODE.ORDERED)) return;
    // What is made to order mostly takes days, the second unit.
    const units = time.info.measure ?? [];
    time.setValue({ ...time.value, val: '', measure: (units[1] ?? units[0])?.id ?? time.value.measure });
  };

  return (
    <FieldBlock title={title}>
      <RadioList
        items={modes.map(({ id, name }) => ({ value: id, title: name }))}
        value={mode}
        onPress={choose}
        itemTestID="availability"
      />
      {mode === MODE.COUNT && (
        <>
          <AmountInput
            hideFocusedError
            title={count.info.placeholder_count}
            value={String(count.value ?? '')}
            onChange={(typed) => {
              beginStock(form);
              count.setValue(typed);
            }}
            onEnd={() => settleStock(form)}
            hasError={!!count.hasError}
            maxLength={MAX_STOCK_DIGITS}
            testID="input_availability_count"
          />
          {isOnSale && <CountHint count={String(count.value ?? '')} />}
        </>
      )}
      {mode === MODE.ORDERED && time && <MeasureField field={time} hint={describeReadyDay(time.value)} />}
    </FieldBlock>
  );
}

function CountHint({ count }: { count: string }) {
  const isEmpty = count === '0';
  if (!isEmpty && !(Number(count) > 0)) return null;
  return (
    <Text kind="d2" color={isEmpty ? colors.error : colors.quietText}>
      {isEmpty ? t('product.availabilityCountEmpty') : t('product.availabilityCountHint', { value: count })}
    </Text>
  );
}
