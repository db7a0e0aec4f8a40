import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { useAppDispatch } from '@/store/hooks';
import * as shopActions from '@/store/shop/shopActions';
import { Button } from '@/ui/buttons/Button';
import type { FontAwesomeName } from '@/ui/theme/iconNames';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { OpenShopPicture } from '../pictures/OpenShopPicture';

const { MODER_CONGR } = PullUp.UID;

const ITEMS: { icon: FontAwesomeName; text: TextKey; color: string; ground: string }[] = [
  { icon: 'trophy', text: 'moder_congr_modal.item_1', color: '#b97a00', ground: '#fff3d9' },
  {
    icon: 'bar-chart',
    text: 'moder_congr_modal.item_2',
    color: colors.greenText,
    ground: colors.chosenGround,
  },
  { icon: 'bell', text: 'moder_congr_modal.item_3', color: '#c9540f', ground: colors.warningGround },
];

/** Tells a new shop that it is open. It comes back until that is confirmed. */
export function ModerCongratulationPullUp() {
  const dispatch = useAppDispatch();
  const { hide } = usePullUp();

  const confirm = async () => {
    await hide(MODER_CONGR);
    await dispatch(shopActions.fetchCongrModalHiding()).catch(() => undefined);
  };
  return (
    <PullUp.Component
      fillAll
      isHideCloseBtn
      uid={MODER_CONGR}
      renderBtns={() => (
        <Button
          title={t('common.got_it')}
          layout={styles.button}
          onPress={() => void confirm()}
          testID="btn_moder_congr"
        />
      )}
    >
      <View style={styles.page}>
        <View style={styles.picture}>
          <OpenShopPicture width={rem(11)} />
        </View>
        <Text kind="h1" centered role="heading">
          {t('moder_congr_modal.title')}
        </Text>
        <Text>{t('moder_congr_modal.desc')}</Text>
        <View style={styles.items}>
          {ITEMS.map(({ icon, text, color, ground }) => (
            <View key={icon} style={styles.item}>
              <View style={[styles.icon, { backgroundColor: ground }]}>
                <FontAwesome name={icon} size={rem(1.1)} color={color} />
              </View>
              <Text style={styles.itemText}>{t(text)}</Text>
            </View>
          ))}
        </View>
      </View>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  page: { gap: spaces.l, paddingHorizontal: rem(1) },
  picture: { alignItems: 'center' },
  items: { gap: spaces.m },
  item: { flexDirection: 'row', alignItems: 'center', gap: spaces.m },
  icon: {
    width: rem(2.4),
    height: rem(2.4),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rem(1.2),
  },
  itemText: { flex: 1 },
  button: { margin: spaces.l },
});
