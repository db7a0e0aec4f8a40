import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useEffect, useMemo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import {
  ruSelfEmployed_notifDelete,
  ruSelfEmployed_notifRead,
} from '@/store/financeNew/ruSelfemployedActions';
import { getRuSENotifItem } from '@/store/financeNew/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useRequest } from '@/store/useRequest';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { Screen } from '@/ui/screens/Screen';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { Text } from '@/ui/texts/Text';
import { colors, rem, screen, sizes, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { formatNoticeDate } from './formatNoticeDate';

const { RU_SELFEMPOYED_REMOVE_NOTIF } = PullUp.UID;

/** One notice of the tax service. To open it is to have read it. */
export function RuSelfemployedNotifItemScreen() {
  const { id } = useRouteParams<'RuSelfemployedNotifItem'>();
  const { goBack } = useAppNavigation();
  const dispatch = useAppDispatch();
  const { show, hide } = usePullUp();
  const send = useRequest();
  const notice = useAppSelector((state) => getRuSENotifItem(state, id));

  const right = useMemo(
    () =>
      notice ? (
        <Touchable
          aria-label={t('common.delete')}
          feedback="fade"
          onPress={() => show(RU_SELFEMPOYED_REMOVE_NOTIF)}
          style={styles.delete}
          testID="btn_tax_notice_delete"
        >
          <MaterialIcons name="delete-outline" size={rem(1.4)} color={colors.black} />
        </Touchable>
      ) : null,
    [notice, show],
  );
  useScreenHeader({ right });

  const isNew = notice?.status === 'NEW';
  useEffect(() => {
    if (isNew && id !== undefined) dispatch(ruSelfEmployed_notifRead(id)).catch(() => undefined);
  }, [isNew, id, dispatch]);

  if (!notice) return null;
  const remove = async () => {
    await hide(RU_SELFEMPOYED_REMOVE_NOTIF);
    void send(ruSelfEmployed_notifDelete(notice.notification_id));
    goBack();
  };
  return (
    <Screen edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text kind="h3" role="heading">
          {notice.title}
        </Text>
        <Text>{notice.message}</Text>
        <Text kind="d2" color={colors.quietText}>
          {formatNoticeDate(notice.created_at)}
        </Text>
        <Button title={t('common.back')} onPress={goBack} layout={styles.back} testID="btn_tax_notice_back" />
      </ScrollView>
      <PullUp.Component
        uid={RU_SELFEMPOYED_REMOVE_NOTIF}
        headerIndent={screen.height * 0.55}
        renderBtns={() => (
          <Button
            kind="danger"
            title={t('profile.requisites.notifications.delete_modal.delete_btn')}
            onPress={() => void remove()}
            layout={styles.remove}
            testID="btn_tax_notice_remove"
          />
        )}
      >
        <PullUp.Page title={t('profile.requisites.notifications.delete_modal.title')}>
          <Text>{t('profile.requisites.notifications.delete_modal.text')}</Text>
        </PullUp.Page>
      </PullUp.Component>
    </Screen>
  );
}

const styles = StyleSheet.create({
  delete: { width: sizes.touch, height: sizes.touch, alignItems: 'center', justifyContent: 'center' },
  content: { gap: spaces.m, padding: spaces.l },
  back: { marginTop: spaces.l },
  remove: { margin: spaces.l },
});
