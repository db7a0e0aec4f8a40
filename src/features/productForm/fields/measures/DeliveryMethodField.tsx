import { useState } from 'react';

import type { MeasureValue, ProductFieldGroup } from '@/store/products/types';

import { SwitchField } from '../choices/SwitchField';
import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';
import { MeasureField } from './MeasureField';

interface Props {
  group: ProductFieldGroup;
  post: FormField<boolean>;
  /** How long the courier takes. */
  courierTime: FormField<MeasureValue>;
}

/** By post, by courier, or both; never by neither. */
export function DeliveryMethodField({ group, post, courierTime }: Props) {
  const { value: time, setValue: setTime, hasError } = courierTime;
  const [isByCourier, setByCourier] = useState(!!time.val);
  const isByPost = !!post.value;

  const choose = (byPost: boolean, byCourier: boolean) => {
    setByCourier(byCourier);
    post.setValue(byPost);
    if (!byCourier) setTime({ ...time, val: '' });
  };
  // What the form misses has to be there to be filled in.
  const isCourierShown = isByCourier || (!isByPost && !!hasError);
  return (
    <FieldBlock title={group.title}>
      <SwitchField
        title={post.info.placeholder}
        isOn={isByPost}
        onChange={(isOn) => choose(isOn, isCourierShown || !isOn)}
      />
      <SwitchField
        title={group.placeholder_courier}
        isOn={isCourierShown}
        onChange={(isOn) => choose(isByPost || !isOn, isOn)}
      />
      {isCourierShown && <MeasureField field={courierTime} />}
    </FieldBlock>
  );
}
