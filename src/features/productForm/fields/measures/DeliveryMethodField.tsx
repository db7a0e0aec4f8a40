import { useState } from 'react';

import type { MeasureValue, ProductFieldGroup } from '@/store/products/types';

import { SwitchField } from '../choices/SwitchField';
import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';
import { MeasureField } from './MeasureField';
import { pressDelivery, type DeliveryMethods } from './pressDelivery';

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

  // What the form misses has to be there to be filled in.
  const isCourierShown = isByCourier || (!isByPost && !!hasError);
  const press = (pressed: keyof DeliveryMethods) => (isOn: boolean) => {
    const chosen = pressDelivery({ post: isByPost, courier: isCourierShown }, pressed, isOn);
    setByCourier(chosen.courier);
    post.setValue(chosen.post);
    if (!chosen.courier) setTime({ ...time, val: '' });
  };
  return (
    <FieldBlock title={group.title}>
      <SwitchField title={post.info.placeholder} isOn={isByPost} onChange={press('post')} />
      <SwitchField title={group.placeholder_courier} isOn={isCourierShown} onChange={press('courier')} />
      {isCourierShown && <MeasureField field={courierTime} />}
    </FieldBlock>
  );
}
