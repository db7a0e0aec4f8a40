import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/ui/pictures/Avatar';
import { staffGradient } from '@/ui/theme/avatarGradients';
import { colors, rem } from '@/ui/theme/theme';

interface PersonProps {
  name: string;
  photo: string;
}

const Person = (person: PersonProps) => <Avatar {...person} size={FACE} gradient={staffGradient} />;

interface Props {
  florist: string;
  floristPhoto: string;
  courier: string;
  courierPhoto: string;
  hasMarketplaceCourier: boolean;
}

/** Who works on the order: the courier stands half before the florist. */
export function StaffAvatars({ florist, floristPhoto, courier, courierPhoto, hasMarketplaceCourier }: Props) {
  const hasCourier = Boolean(courier) || hasMarketplaceCourier;
  if (!florist && !hasCourier) return null;
  return (
    <View aria-hidden style={[styles.row, Boolean(florist) && hasCourier && styles.pair]}>
      {!!florist && (
        <View style={[styles.rim, styles.left]}>
          <Person name={florist} photo={floristPhoto} />
        </View>
      )}
      {hasCourier && (
        <View style={[styles.rim, styles.right]}>
          {hasMarketplaceCourier ? (
            <View style={[styles.face, styles.marketplace]}>
              <FontAwesome name="motorcycle" size={rem(0.95)} color={colors.white} />
            </View>
          ) : (
            <Person name={courier} photo={courierPhoto} />
          )}
        </View>
      )}
    </View>
  );
}

const FACE = rem(1.86);
const RIM = 2;

const styles = StyleSheet.create({
  row: { width: rem(2), height: rem(2) },
  pair: { width: rem(3.3) },
  rim: {
    position: 'absolute',
    top: 0,
    padding: RIM,
    margin: -RIM,
    borderRadius: FACE,
    backgroundColor: colors.white,
  },
  left: { left: 0 },
  right: { right: 0 },
  face: {
    width: FACE,
    height: FACE,
    borderRadius: FACE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  marketplace: { backgroundColor: colors.orange },
});
