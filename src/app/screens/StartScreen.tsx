import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { Button } from '@/ui/buttons/Button';
import { FirstImg } from '@/ui/pictures/FirstImg';
import { Screen } from '@/ui/screens/Screen';
import { Text } from '@/ui/texts/Text';
import { rem, screen } from '@/ui/theme/theme';

/** The two ways in: a new shop, or one that is known. */
export function StartScreen() {
  const { navigate } = useAppNavigation();
  return (
    <Screen>
      <View style={styles.main}>
        <Text kind="h1" centered>
          {t('start.welcome')}
        </Text>
        <Text centered>{t('start.welcome_sub')}</Text>
        <FirstImg width={screen.width * 0.8} />
      </View>
      <View style={styles.footer}>
        <Button
          size="LG"
          title={t('start.reg')}
          layout={styles.register}
          testID="btn_start_reg"
          onPress={() => navigate('Register')}
        />
        <Button
          kind="outlined"
          size="LG"
          title={t('start.authorize')}
          paddingHorizontal={rem(0.5)}
          layout={styles.login}
          testID="btn_start_login"
          onPress={() => navigate('Login')}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  main: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: rem(1), gap: rem(1) },
  footer: { flexDirection: 'row', padding: rem(1), gap: rem(0.75) },
  register: { flexGrow: 2, flexShrink: 1 },
  login: { flexGrow: 1 },
});
