import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { Id, MeasureValue, ProductFieldGroup } from '@/store/products/types';
import { RadioMark } from '@/ui/fields/CheckMark';
import { Segments } from '@/ui/fields/Segments';
import { Touchable } from '@/ui/buttons/Touchable';
import { Note } from '@/ui/sections/Note';
import { Text } from '@/ui/texts/Text';
import { sizes, spaces } from '@/ui/theme/theme';

import { SwitchField } from '../choices/SwitchField';
import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';
import { MeasureInput } from './MeasureInput';
import { MeasureRow } from './MeasureRow';
import { UnitPicker } from './UnitPicker';

interface Props {
  group: ProductFieldGroup;
  post: FormField<0 | 1>;
  sizeType: FormField<Id>;
  weightClass: FormField<Id>;
  width: FormField<MeasureValue>;
  height: FormField<MeasureValue>;
  length: FormField<MeasureValue>;
  weight: FormField<MeasureValue>;
}

const APPROXIMATE = 1;
const EXACT = 2;

/** Whether the product can go by post, and how large its parcel is. */
export function PostDimensions({ group, post, sizeType, weightClass, ...sizesOf }: Props) {
  const isByPost = !!post.value;
  const chosen = Number(sizeType.value);
  const exact = [sizesOf.width, sizesOf.height, sizesOf.length, sizesOf.weight];
  /** The exact sizes while the form doesn't show them: then they are neither sent nor wrong. */
  const [aside, setAside] = useState<MeasureValue[]>();
  const choose = (id: Id) => {
    sizeType.setValue(id);
    if (Number(id) === EXACT) {
      exact.forEach(({ setValue }, index) => aside && setValue(aside[index]));
      setAside(undefined);
    } else if (!aside) {
      setAside(exact.map(({ value }) => value));
      exact.forEach(({ value, setValue }) => setValue({ ...value, val: '' }));
    }
  };
  const switchPost = (isOn: boolean) => {
    // The post wants to know exactly.
    if (isOn) choose(EXACT);
    post.setValue(isOn ? 1 : 0);
  };
  return (
    <View style={styles.block}>
      <SwitchField
        title={post.info.placeholder}
        isOn={isByPost}
        onChange={switchPost}
        disabled={!group.post_active}
      />
      {!group.post_active && (
        <Note title={t('product.post_delivery_empty_title')} text={t('product.post_delivery_empty_text')} />
      )}
      <FieldBlock title={t('product.post_delivery_title')}>
        {sizeType.info.items?.map(({ id, name }) => {
          const isChosen = Number(id) === chosen;
          const isDisabled = isByPost && Number(id) === APPROXIMATE;
          return (
            <View key={id} style={styles.way}>
              <Touchable
                role="radio"
                aria-checked={isChosen}
                disabled={isDisabled}
                feedback="fade"
                onPress={() => choose(id)}
                style={[styles.choice, isDisabled && styles.disabled]}
                testID={`post_size_type_${id}`}
              >
                <RadioMark checked={isChosen} />
                <Text style={styles.name}>{name}</Text>
              </Touchable>
              {isChosen && chosen === APPROXIMATE && <WeightClass title={name} field={weightClass} />}
              {isChosen && chosen === EXACT && <ExactSizes {...sizesOf} />}
            </View>
          );
        })}
      </FieldBlock>
    </View>
  );
}

const WeightClass = ({
  title,
  field: { value, setValue, info },
}: {
  title: string;
  field: FormField<Id>;
}) => (
  <Segments
    label={title}
    items={(info.items ?? []).map(({ id, name }) => ({ value: id, title: name }))}
    value={value}
    onChange={setValue}
    testID="approximate_weight"
  />
);

function ExactSizes({
  width,
  height,
  length,
  weight,
}: Pick<Props, 'width' | 'height' | 'length' | 'weight'>) {
  return (
    <>
      <MeasureRow>
        <MeasureInput field={width} />
        <MeasureInput field={height} />
      </MeasureRow>
      <MeasureRow>
        <MeasureInput field={length} />
        <UnitPicker
          units={width.info.measure}
          value={width.value.measure}
          onChange={(measure) =>
            [width, height, length].forEach(({ value, setValue }) => setValue({ ...value, measure }))
          }
        />
      </MeasureRow>
      <MeasureRow>
        <MeasureInput field={weight} />
        <UnitPicker
          units={weight.info.measure}
          value={weight.value.measure}
          onChange={(measure) => weight.setValue({ ...weight.value, measure })}
        />
      </MeasureRow>
    </>
  );
}

const styles = StyleSheet.create({
  block: { gap: spaces.m },
  way: { gap: spaces.s },
  choice: { minHeight: sizes.touch, flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  disabled: { opacity: 0.5 },
  name: { flex: 1 },
});
