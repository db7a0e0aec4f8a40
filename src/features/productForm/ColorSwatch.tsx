import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';

import { SINGLE_MIX, SINGLE_WHITE } from '@/store/products/productConstants';
import type { Choice } from '@/store/products/types';
import { Picture } from '@/ui/pictures/Picture';
import { radii } from '@/ui/theme/theme';

export type Color = Choice & { hex: string };

/** The colours that stand for "several". */
const MIX = ['#e0384c', '#f7d25c', '#7fb685', '#7da7e0'];

/** A colour to look at. */
export function ColorSwatch({ color: { id, hex }, size }: { color: Color; size: number }) {
  const isMix = Number(id) === SINGLE_MIX;
  return (
    <View
      style={[
        styles.swatch,
        { width: size, height: size },
        !isMix && { backgroundColor: hex },
        Number(id) === SINGLE_WHITE && styles.edged,
      ]}
    >
      {isMix && (
        <Picture width={size} box={[2, 2]}>
          {MIX.map((fill, index) => (
            <Rect key={fill} x={index % 2} y={index >> 1} width={1} height={1} fill={fill} />
          ))}
        </Picture>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  swatch: { borderRadius: radii.field, overflow: 'hidden' },
  edged: { borderWidth: 1, borderColor: '#DADADA' },
});
