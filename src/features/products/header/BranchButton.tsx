import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/store/hooks';
import { getShopFilialData } from '@/store/shop/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

import { BranchMark } from './BranchMark';

/** The branch whose products these are. */
export function BranchButton({ onPress }: { onPress: () => void }) {
  const branch = useAppSelector(getShopFilialData)?.active;
  if (!branch?.id || !branch.fullAddress) return null;
  return (
    <Touchable
      feedback="fade"
      height={HEIGHT}
      onPress={onPress}
      style={styles.button}
      testID="btn_products_branch"
    >
      <FontAwesome name="map-marker" size={rem(1.1)} color={colors.greenText} />
      <Text kind="d2" numberOfLines={1} style={styles.address}>
        {branch.fullAddress}
      </Text>
      <View aria-hidden>
        <BranchMark branch={branch} />
      </View>
      <FontAwesome name="angle-down" size={rem(1.2)} color={colors.quietText} />
    </Touchable>
  );
}

const HEIGHT = rem(2.3);

const styles = StyleSheet.create({
  button: {
    minHeight: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingHorizontal: spaces.m,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.field,
    backgroundColor: colors.white,
  },
  address: { flex: 1 },
});
