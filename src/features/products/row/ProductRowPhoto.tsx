import FontAwesome from '@expo/vector-icons/FontAwesome';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Touchable } from '@/ui/buttons/Touchable';
import { Photo } from '@/ui/photos/Photo';
import { Text } from '@/ui/texts/Text';
import type { MaterialIconsName } from '@/ui/theme/iconNames';
import { colors, rem, spaces, textScale } from '@/ui/theme/theme';

import { CONTROL_HEIGHT } from './CONTROL_HEIGHT';
import type { RowView } from './describeRow';

interface Props {
  view: RowView;
  id?: number;
  onStock: () => void;
}

/** The product's first photo, and below it how many there are. */
export const ProductRowPhoto = ({ view, id, onStock }: Props) => (
  <View style={styles.column}>
    {view.photo ? (
      <View style={styles.photo}>
        <Photo sign="mark" uri={view.photo} style={styles.photo} />
        <Signs signs={view.signs} />
      </View>
    ) : (
      <View style={styles.empty}>
        <FontAwesome name="frown-o" size={rem(1.6)} color={colors.markLine} />
        <Text kind="d3" centered color={colors.quietText} numberOfLines={3}>
          {t('product_in_list.empty_photo')}
        </Text>
      </View>
    )}
    {view.stock && (
      <Touchable
        aria-label={`${t('product.availability')}: ${view.stock.text}, ${view.name}`}
        feedback="fade"
        onPress={onStock}
        style={styles.stock}
        testID={`btn_product_stock_${id}`}
      >
        {view.stock.isSoldOut ? (
          <FontAwesome name="plus" size={rem(1)} color={colors.error} />
        ) : (
          <>
            <Text kind="d2" bold color={view.stock.color} numberOfLines={1} style={styles.count}>
              {view.stock.text}
            </Text>
            {/* A number that is cut off would be another one. */}
            {textScale < 1.5 && <FontAwesome name="pencil" size={rem(0.7)} color={colors.markLine} />}
          </>
        )}
      </Touchable>
    )}
  </View>
);

const SIGNS: Record<RowView['signs'][number], MaterialIconsName | undefined> = {
  synchronized: 'sync',
  videoWaits: 'hourglass-empty',
  videoRefused: 'videocam-off',
  videoUnknown: undefined,
};

const Signs = ({ signs }: Pick<RowView, 'signs'>) => (
  <View aria-hidden style={styles.signs}>
    {signs.map((sign) => (
      <View key={sign} style={styles.sign}>
        {SIGNS[sign] && <MaterialIcons name={SIGNS[sign]} size={SIGN * 0.72} color={colors.white} />}
      </View>
    ))}
  </View>
);

const SIGN = rem(1.3);

const styles = StyleSheet.create({
  column: { width: rem(6.3333), borderRightWidth: 1, borderColor: colors.line },
  photo: { flex: 1 },
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.xs,
    padding: spaces.xs,
    backgroundColor: colors.ground,
  },
  stock: {
    height: CONTROL_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.xs,
    paddingHorizontal: spaces.xs,
  },
  count: { flexShrink: 1 },
  signs: { position: 'absolute', top: spaces.xs, right: spaces.xs, gap: spaces.xs },
  sign: {
    width: SIGN,
    height: SIGN,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIGN / 2,
    backgroundColor: 'rgba(20, 30, 30, 0.6)',
  },
});
