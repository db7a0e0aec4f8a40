import { StyleSheet, View } from 'react-native';
import { Circle, Ellipse, Path } from 'react-native-svg';

import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { Blossom } from '@/ui/pictures/Blossom';
import { palette } from '@/ui/pictures/palette';
import { Scene } from '@/ui/pictures/Scene';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

interface Props {
  title: TextKey;
  desc: TextKey;
}

/** In place of a list without people. */
export const NobodyYet = ({ title, desc }: Props) => (
  <View style={styles.page}>
    <Scene width={rem(12)}>
      <Path
        d="M152 186 V142 Q152 116 176 116 Q200 116 200 142 V186"
        fill={palette.paper}
        stroke={palette.shade}
        strokeWidth={4}
        strokeDasharray="8 7"
      />
      <Circle
        cx={176}
        cy={92}
        r={19}
        fill={palette.paper}
        stroke={palette.shade}
        strokeWidth={4}
        strokeDasharray="8 7"
      />
      <Path d="M62 186 V132 Q62 98 97 98 Q132 98 132 132 V186Z" fill={palette.teal} />
      <Path d="M76 126 H118 V186 H76Z" fill={palette.paper} />
      <Path d="M86 150 H108 V164 Q97 170 86 164Z" fill={palette.mist} />
      <Path d="M89 82 H105 V100 Q97 107 89 100Z" fill={palette.rose} />
      <Ellipse cx={97} cy={68} rx={20} ry={22} fill={palette.peach} />
      <Path d="M76 70 Q72 42 97 42 Q122 42 118 70 Q112 54 97 56 Q82 54 76 70Z" fill={palette.ink} />
      <Blossom x={117} y={50} size={22} />
    </Scene>
    <Text kind="h3" centered>
      {t(title)}
    </Text>
    <Text centered color={colors.quietText}>
      {t(desc)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: spaces.s, paddingTop: spaces.l, paddingHorizontal: spaces.l },
});
