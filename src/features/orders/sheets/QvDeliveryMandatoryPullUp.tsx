import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppDispatch } from '@/store/hooks';
import { forcedModalShowed } from '@/store/qvDelivery/forcedModalShowed';
import { InitialBanner2 } from '@/ui/pictures/InitialBanner2';
import { PullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { rem, spaces } from '@/ui/theme/theme';

/** Says that the shop's orders go with the marketplace's couriers from now on. */
export function QvDeliveryMandatoryPullUp() {
  const dispatch = useAppDispatch();
  return (
    <PullUp.Component
      fillAll
      isUserHideDisabled
      isFilled
      uid={PullUp.UID.QV_DELIVERY_MANDATORY}
      submitTitle={t('common.got_it')}
      submitTestID="btn_qv_mandatory"
      onSubmit={(hide) => void hide().then(() => dispatch(forcedModalShowed()))}
    >
      <View style={styles.page}>
        <InitialBanner2 width={rem(14)} />
        <Text kind="h3" centered role="heading">
          {t('order.mandatory_qv_delivery_title')}
        </Text>
        <Text centered>{t('order.mandatory_qv_delivery_desc')}</Text>
      </View>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: spaces.l, paddingTop: rem(2), paddingHorizontal: rem(1.5) },
});
