import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';

import { Photo } from '@/ui/photos/Photo';
import { colors, rem } from '@/ui/theme/theme';

interface Props {
  photo?: string;
  /** The line is the delivery itself. */
  isDeliveryType?: boolean;
}

export function OrderProductPhoto({ photo, isDeliveryType }: Props) {
  if (isDeliveryType) {
    return (
      <View style={styles.delivery}>
        <MaterialIcons name="local-shipping" size={rem(2.4)} color={colors.green} />
      </View>
    );
  }
  return photo ? <Photo sign="mark" uri={photo} style={styles.fill} /> : null;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  delivery: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.ground },
});
