import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { useAppDispatch } from '@/store/hooks';
import { hideRentModal } from '@/store/products/rentActions';
import { Bouquet } from '@/ui/pictures/Bouquet';
import { Scene } from '@/ui/pictures/Scene';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

const ADVANTAGES: TextKey[] = [
  'products.rent.modal_pros_catalog',
  'products.rent.modal_pros_content',
  'products.rent.modal_pros_commission',
  'products.rent.modal_pros_city',
];

/** Says what renting is good for, until its button is pressed once. */
export function RentInitialPullUp() {
  const dispatch = useAppDispatch();
  const pullUp = usePullUp();
  return (
    <PullUp.Component
      fillAll
      isFilled
      isHideCloseBtn
      uid={PullUp.UID.PRODUCTS_RENT_INITIAL}
      submitTitle={t('products.rent.modal_btn')}
      submitTestID="btn_rent_start"
      onSubmit={() => void pullUp.hideAll().then(() => dispatch(hideRentModal()))}
    >
      <View style={styles.picture}>
        <Scene width={rem(9)}>
          <Bouquet x={72} y={50} scale={1.2} />
        </Scene>
      </View>
      <PullUp.Page title={t('products.rent.modal_title')}>
        <Text color={colors.quietText}>{t('products.rent.modal_text')}</Text>
        {ADVANTAGES.map((key) => (
          <View key={key} style={styles.line}>
            <FontAwesome name="check" size={rem(1)} color={colors.green} style={styles.mark} />
            <Text style={styles.text}>{t(key)}</Text>
          </View>
        ))}
      </PullUp.Page>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center', marginBottom: spaces.l },
  line: { flexDirection: 'row', gap: spaces.m },
  mark: { marginTop: spaces.xs },
  text: { flex: 1 },
});
