import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

import { getTomorrowWarning } from './getTomorrowWarning';

/** In the evening, before the shop closes: what comes early tomorrow. */
export function TomorrowBanner({ onGo }: { onGo: () => void }) {
  const warning = useAppSelector(getTomorrowWarning);
  if (!warning) return null;
  return (
    <View style={styles.box} testID="orders_tomorrow">
      <Text>
        <Text kind="inherit" bold>
          {t('warning.tomorrow_title')}
        </Text>
        {t(`orders.tomorrow_text_${warning}`)}
      </Text>
      <Touchable feedback="fade" height={rem(1.4)} onPress={onGo} style={styles.go}>
        <Text bold color={colors.greenText}>
          {t('warning.go')}
        </Text>
        <FontAwesome name="long-arrow-right" size={rem(1)} color={colors.greenText} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: spaces.s,
    marginHorizontal: rem(1),
    marginBottom: rem(1),
    padding: spaces.m,
    borderWidth: 1,
    borderColor: colors.unread,
    borderRadius: radii.card,
  },
  go: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: spaces.s },
});
