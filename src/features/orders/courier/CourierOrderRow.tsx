import FontAwesome from '@expo/vector-icons/FontAwesome';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { getOrderAddressFull, getOrderTimeAndDaySpaced } from '@/store/ordersNew/deliverySelectors';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { Photo } from '@/ui/photos/Photo';
import { Text } from '@/ui/texts/Text';
import { colors, fontSizes, radii, rem, spaces, textScale } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

import { CARD_WIDTH } from '../card/OrderCard';
import type { OrderRowProps } from '../list/OrderRowProps';
import { MissedRemoval } from '../MissedRemoval';
import { StatusMark } from '../StatusMark';
import { COURIER_LOOKS, getCourierStatus, type CourierStatus } from './getCourierStatus';

/** Enlarged texts are not only higher, they also break into more lines. */
export const COURIER_ROW_HEIGHT = rem(9.3333 + 13 * (textScale - 1));

/** The row of the courier's list. */
export const CourierOrderRow = memo(function CourierOrderRow({ order, testID, onPress }: OrderRowProps) {
  const time = useAppSelector((state) => getOrderTimeAndDaySpaced(state, order.uid));
  const address = useAppSelector((state) => getOrderAddressFull(state, order.uid));
  return (
    // A button may hold no other one; a group that is pressed may.
    <Touchable
      testID={testID}
      role={order.isMissed ? 'group' : 'button'}
      height={COURIER_ROW_HEIGHT}
      onPress={() => onPress(order)}
    >
      <Row
        id={order.id}
        uid={order.uid}
        status={getCourierStatus(order)}
        photo={order.photo}
        isHot={Boolean(order.isHot)}
        isMissed={order.isMissed}
        time={time}
        address={address}
      />
    </Touchable>
  );
});

const HOT_LINES = ['order.soon', 'order.need', 'order.delivery'] as const;

const PICTURE_WIDTH = CARD_WIDTH * 0.33;
/** Of a bold letter, by the size of its font. */
const LETTER_WIDTH = 0.68;
const longestWord = Math.max(...HOT_LINES.flatMap((line) => t(line).split(' ')).map(({ length }) => length));
/** Enlarged no further than the words stay whole. */
const hotSize = Math.min(fontSizes.d1, PICTURE_WIDTH / (longestWord * LETTER_WIDTH * textScale));

interface RowProps {
  id: number;
  uid: OrderUID;
  status: CourierStatus;
  photo: string;
  isHot: boolean;
  isMissed: boolean;
  time: string;
  address: string;
}

const Row = memo(function Row({ id, uid, status, photo, isHot, isMissed, time, address }: RowProps) {
  const { icon, color, ink } = COURIER_LOOKS[status];
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        {photo ? (
          <Photo uri={photo} style={StyleSheet.absoluteFill} />
        ) : (
          <FontAwesome name="gift" size={rem(2.4)} color={colors.gray} />
        )}
        {isHot && (
          <View style={styles.veil}>
            {HOT_LINES.map((line) => (
              <Text key={line} bold centered color={colors.error} style={styles.hot}>
                {t(line)}
              </Text>
            ))}
          </View>
        )}
      </View>
      <View style={styles.body}>
        {!isMissed && (
          <View style={styles.head}>
            <View style={styles.headText}>
              <Text kind="d2" bold color={ink} numberOfLines={1}>
                {t(`courier_status.${status}`)}
              </Text>
              <Text kind="d3" color={colors.quietText}>
                {id}
              </Text>
            </View>
            <StatusMark icon={icon} color={color} />
          </View>
        )}
        <Text kind="d2" numberOfLines={Math.ceil(4 * textScale)} ellipsizeMode="tail" style={styles.text}>
          {`${time}\n${address}`}
        </Text>
        {isMissed && (
          <MissedRemoval uid={uid}>
            {(ask) => (
              <Touchable feedback="fade" height={rem(1.6)} onPress={ask} style={styles.remove}>
                <FontAwesome name="trash-o" size={rem(1)} color={colors.error} />
                <Text kind="d2" color={colors.error} style={styles.removeText}>
                  {t('order.delete_order')}
                </Text>
              </Touchable>
            )}
          </MissedRemoval>
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    height: COURIER_ROW_HEIGHT,
    alignSelf: 'center',
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.card,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  picture: {
    width: PICTURE_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.ground,
  },
  veil: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  hot: { fontSize: hotSize, lineHeight: hotSize * 1.4 },
  body: { flex: 1, gap: spaces.s, padding: spaces.m },
  head: { flexDirection: 'row', gap: spaces.xs },
  headText: { flex: 1 },
  text: { flexShrink: 1 },
  remove: { flexDirection: 'row', alignItems: 'center', gap: spaces.s, marginTop: 'auto', height: rem(1.6) },
  removeText: { textDecorationLine: 'underline' },
});
