import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { OrderProduct } from '@/store/ordersNew/orderTypes';
import { Photo } from '@/ui/photos/Photo';
import { Text } from '@/ui/texts/Text';
import { TextLink } from '@/ui/buttons/TextLink';
import { colors, rem, spaces, textScale } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';
import { useCopy } from '@/ui/texts/useCopy';

import { CountAndPrice } from './CountAndPrice';
import { GiftCard } from './GiftCard';
import { PICTURE_SIZE, ProductLine } from './ProductLine';

const FOLDED_LINES = 3;

/** A card to be written. Its text is copied by a press, and a long one is folded. */
export function GiftCardRow({ data }: { data: OrderProduct }) {
  const { copy } = useCopy();
  const [fold, setFold] = useState<'unknown' | 'none' | 'folded' | 'open'>('unknown');
  const { photo, cnt } = data;
  const message = data.message ?? '';
  return (
    <ProductLine
      picture={
        photo ? <Photo sign="mark" uri={photo} style={styles.photo} /> : <GiftCard width={PICTURE_SIZE} />
      }
    >
      <Touchable
        feedback="fade"
        aria-label={`${t('order.card')}. ${message}. ${t('common.copy')}`}
        onPress={() => void copy(message)}
        style={styles.texts}
        testID="btn_card_copy"
      >
        <View style={styles.header}>
          <Text bold style={styles.title}>
            {t('order.card')}
          </Text>
          <MaterialIcons name="content-copy" size={rem(1.2)} color={colors.mildGray} />
        </View>
        <Text
          numberOfLines={fold === 'folded' ? FOLDED_LINES : undefined}
          // The text is measured once, as it is without a fold.
          onLayout={
            fold === 'unknown'
              ? ({ nativeEvent }) => setFold(nativeEvent.layout.height > LIMIT ? 'folded' : 'none')
              : undefined
          }
          style={styles.message}
        >
          {message}
        </Text>
      </Touchable>
      <CountAndPrice
        count={cnt}
        aside={
          (fold === 'folded' || fold === 'open') && (
            <TextLink onPress={() => setFold(fold === 'open' ? 'folded' : 'open')}>
              {t(fold === 'open' ? 'order.show_less' : 'order.show_more')}
            </TextLink>
          )
        }
      />
    </ProductLine>
  );
}

const LINE = Math.round(rem(1.25));
/** What three lines take; a little more is only rounding. */
const LIMIT = FOLDED_LINES * LINE * textScale + 2;

const styles = StyleSheet.create({
  photo: { flex: 1 },
  texts: { gap: spaces.xs },
  header: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  message: { lineHeight: LINE },
});
