import FontAwesome from '@expo/vector-icons/FontAwesome';
import { View } from 'react-native';

import { colors, rem } from '@/ui/theme/theme';

/** Stands for the marketplace's couriers where a person has a photo. */
export const QvDeliveryMark = ({ size = rem(2.8) }: { size?: number }) => (
  <View
    aria-hidden
    style={{
      width: size,
      height: size,
      borderRadius: size / 2,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.orange,
    }}
  >
    <FontAwesome name="motorcycle" size={size * 0.5} color={colors.white} />
  </View>
);
