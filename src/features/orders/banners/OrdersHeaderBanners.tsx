import FontAwesome from '@expo/vector-icons/FontAwesome';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { links } from '@/platform/links';
import { getChatHelpID } from '@/store/chats/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import * as notifPermissionActions from '@/store/permissions/notifPermissionActions';
import { shouldShowNotifBanner } from '@/store/permissions/selectors';
import { isNewRegBannerModerShouldBeShowed } from '@/store/shop/selectors';
import { getVorlyLink, isVorlyBannerVisible, isVorlyOrdersBannerHidden } from '@/store/vorly/selectors';
import { skipOrdersBanner } from '@/store/vorly/skipOrdersBanner';
import { InlineLink } from '@/ui/buttons/InlineLink';
import { NotificationBell } from '@/ui/pictures/NotificationBell';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, sizes, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

import { ModerationPicture } from '../pictures/ModerationPicture';
import { VorlyPicture } from '@/ui/pictures/VorlyPicture';

/** The banners in the header of the shop's list. Each decides by itself whether it shows. */
export function OrdersHeaderBanners() {
  const hasNotif = useAppSelector(shouldShowNotifBanner);
  const hasModeration = useAppSelector(isNewRegBannerModerShouldBeShowed);
  const hasVorly = useAppSelector(
    (state) => isVorlyBannerVisible(state) && !isVorlyOrdersBannerHidden(state),
  );
  if (!hasNotif && !hasModeration && !hasVorly) return null;
  return (
    <View style={styles.banners}>
      {hasNotif && <NotifBanner />}
      {hasModeration && <ModerationBanner />}
      {hasVorly && <VorlyBanner />}
    </View>
  );
}

function NotifBanner() {
  const dispatch = useAppDispatch();
  const { show } = usePullUp();
  return (
    <Touchable
      feedback="fade"
      onPress={() => {
        show(PullUp.UID.PERMISSIONS_NOTIF_REQUEST);
        dispatch(notifPermissionActions.hideNotifBanner());
      }}
      style={styles.box}
      testID="banner_notif"
    >
      <NotificationBell width={rem(3)} />
      <Texts name="notif" />
    </Touchable>
  );
}

function ModerationBanner() {
  const { navigate } = useAppNavigation();
  const helpChat = useAppSelector(getChatHelpID);
  return (
    <View style={styles.box} testID="banner_moder">
      <ModerationPicture width={rem(3)} />
      <Texts name="moder">
        <Touchable
          feedback="fade"
          onPress={() => navigate('Chat', { id: helpChat })}
          style={styles.chat}
          testID="btn_moder_chat"
        >
          <Text bold color={colors.blue}>
            {t('common_banners.moder.chat_btn')}
          </Text>
        </Touchable>
      </Texts>
    </View>
  );
}

const Texts = ({ name, children }: { name: 'notif' | 'moder'; children?: ReactNode }) => (
  <View style={styles.texts}>
    <Text bold>{t(`common_banners.${name}.title`)}</Text>
    <Text kind="d2" color={colors.quietText}>
      {t(`common_banners.${name}.desc`)}
    </Text>
    {children}
  </View>
);

function VorlyBanner() {
  const dispatch = useAppDispatch();
  const link = useAppSelector(getVorlyLink);
  return (
    <View style={[styles.box, styles.vorly]} testID="banner_vorly">
      <VorlyPicture width={rem(2)} />
      <Text kind="d2" style={styles.texts}>
        {`${t('common_banners.vorly.desc')} `}
        <InlineLink onPress={() => void links.open(link)} style={styles.install} testID="btn_vorly_install">
          {t('common_banners.vorly.btn')}
        </InlineLink>
      </Text>
      <Touchable
        aria-label={t('common.close')}
        feedback="fade"
        onPress={() => dispatch(skipOrdersBanner())}
        style={styles.close}
        testID="btn_vorly_close"
      >
        <FontAwesome name="times" size={rem(0.9)} color={colors.quietText} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  banners: { gap: rem(0.75), marginHorizontal: rem(1), marginVertical: spaces.s },
  box: {
    flexDirection: 'row',
    gap: spaces.m,
    padding: spaces.m,
    borderRadius: radii.card,
    backgroundColor: '#F9F9FA',
  },
  texts: { flex: 1, gap: spaces.xs },
  chat: { minHeight: sizes.touch, alignSelf: 'flex-start', justifyContent: 'center' },
  vorly: { alignItems: 'center', paddingRight: sizes.touch, backgroundColor: '#FFE9D7' },
  install: { color: colors.info, fontWeight: 'bold' },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: sizes.touch,
    height: sizes.touch,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
