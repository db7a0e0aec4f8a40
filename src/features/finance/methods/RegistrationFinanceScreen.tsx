import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { isRussiaCountry } from '@/store/shop/countrySelectors';
import { Screen } from '@/ui/screens/Screen';
import { DotsLoader } from '@/ui/states/DotsLoader';

/** Sends a new shop on to the first payout screen of its country. */
export function RegistrationFinanceScreen() {
  const { replace } = useAppNavigation();
  const isRussia = useAppSelector(isRussiaCountry);
  useEffect(() => {
    replace(isRussia ? 'RegistrationFinanceAccount' : 'RegistrationFinanceInfo');
    // The country that holds when the screen opens.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  return (
    <Screen style={styles.page}>
      <DotsLoader />
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { alignItems: 'center', justifyContent: 'center' } });
