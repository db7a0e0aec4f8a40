import { StyleSheet, View } from 'react-native';

import { SINGLE_MIX, SINGLE_WHITE } from '@/store/products/productConstants';
import type { Id } from '@/store/products/types';
import { Touchable } from '@/ui/buttons/Touchable';
import { radii, rem, sizes, spaces } from '@/ui/theme/theme';

import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';
import { ColorSwatch, type Color } from '../../ColorSwatch';

interface Props {
  title?: string;
  field: FormField<Id>;
}

/** A chosen colour frames itself, where that can be seen. */
const frameOf = ({ id, hex }: Color) =>
  [SINGLE_WHITE, SINGLE_MIX].some((pale) => pale === Number(id)) ? '#707070' : hex;

/** The main colour of the product, or none. */
export const ColorField = ({ title, field: { value, setValue, info } }: Props) => (
  <FieldBlock title={title}>
    <View style={styles.row}>
      {((info.values ?? []) as Color[]).map((color) => {
        const isChosen = String(color.id) === String(value);
        return (
          <Touchable
            key={color.id}
            role="checkbox"
            aria-checked={isChosen}
            aria-label={color.name}
            feedback="fade"
            onPress={() => setValue(isChosen ? '' : color.id)}
            style={[styles.tile, isChosen && { borderColor: frameOf(color) }]}
          >
            <ColorSwatch color={color} size={SWATCH} />
          </Touchable>
        );
      })}
    </View>
  </FieldBlock>
);

const TILE = Math.max(rem(2.5), sizes.touch);
const SWATCH = TILE - rem(0.6);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.xs, marginHorizontal: -rem(0.3) },
  tile: {
    width: TILE,
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: radii.card,
  },
});
