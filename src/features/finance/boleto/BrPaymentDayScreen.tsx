import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { ScrollView, StatusBar, StyleSheet } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { getUserCurrency } from '@/store/userNew/selectors';
import { Button } from '@/ui/buttons/Button';
import { HeaderLeft } from '@/ui/screens/HeaderLeft';
import { Screen } from '@/ui/screens/Screen';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { Price } from '@/ui/texts/Price';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { samplePaymentDay } from './sampleBoleto';

const back = <HeaderLeft mode="light" />;

/** What a shop in Brazil is paid for a period, and how it asks for the money. */
export function BrPaymentDayScreen() {
  const navigation = useNavigation();
  const { goBack } = useAppNavigation();
  const currency = useAppSelector(getUserCurrency);
  useScreenHeader({ left: back });
  useLayoutEffect(() => {
    navigation.setOptions({ headerStyle: styles.dark });
  }, [navigation]);

  const day = samplePaymentDay;
  return (
    <Screen edges={['bottom']} style={styles.dark}>
      <StatusBar barStyle="light-content" />
      <ScrollView contentContainerStyle={styles.content}>
        <Text kind="h1" role="heading" color={colors.white}>
          {day.title}
        </Text>
        <Text kind="d2" color={colors.light} style={styles.instruction}>
          {day.instruction}
        </Text>
        <Text color={colors.light}>{day.payout}</Text>
        <Price bold value={day.sum} currency={currency} layout={styles.sum} />
        <Button
          kind="lightOutlined"
          title={day.back}
          onPress={goBack}
          layout={styles.back}
          testID="btn_payment_day_back"
        />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  dark: { backgroundColor: '#2b3338' },
  content: { gap: spaces.s, padding: spaces.l },
  instruction: { fontWeight: '600', marginBottom: spaces.l },
  sum: { color: colors.white, fontSize: rem(1.9), lineHeight: rem(2.4) },
  back: { marginTop: spaces.l },
});
