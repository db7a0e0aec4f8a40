import { FlatList, StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { ruSelfEmployed_notifFetch } from '@/store/financeNew/ruSelfemployedActions';
import { getRuSENotifList, getRuSENotifUnreadCount } from '@/store/financeNew/selectors';
import type { TaxNotice } from '@/store/financeNew/types';
import { useAppSelector } from '@/store/hooks';
import { useLoading } from '@/store/useLoading';
import { Touchable } from '@/ui/buttons/Touchable';
import { RefreshControl } from '@/ui/gestures/RefreshControl';
import { NotificationBell } from '@/ui/pictures/NotificationBell';
import { Screen } from '@/ui/screens/Screen';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { FailedScreen } from '@/ui/states/FailedScreen';
import { UnreadDot } from '@/ui/states/UnreadDot';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import { formatNoticeDate } from './formatNoticeDate';

/** What the tax service has written to a self-employed shop. */
export function RuSelfemployedNotifListScreen() {
  useScreenHeader({ title: t('profile.requisites.notifications.title') });
  const notices = useAppSelector(getRuSENotifList);
  const unread = useAppSelector(getRuSENotifUnreadCount);
  const { isLoading, hasFailed, retry } = useLoading(ruSelfEmployed_notifFetch());

  const isEmpty = notices.length === 0;
  if (isEmpty && hasFailed) return <FailedScreen onRetry={retry} />;
  return (
    <Screen edges={['bottom']}>
      <FlatList
        data={notices}
        keyExtractor={(notice) => String(notice.notification_id)}
        renderItem={({ item }) => <NoticeRow notice={item} />}
        refreshControl={<RefreshControl refreshing={isLoading && !isEmpty} onRefresh={() => void retry()} />}
        ListHeaderComponent={
          isEmpty ? null : (
            <>
              {hasFailed && <FailedLoad onRetry={retry} />}
              <Text bold style={styles.heading}>
                {`${t('profile.requisites.notifications.unread_text')} (${unread})`}
              </Text>
            </>
          )
        }
        ListEmptyComponent={isLoading ? <DotsLoader layout={styles.loader} /> : <NoNotices />}
      />
    </Screen>
  );
}

const NoNotices = () => (
  <EmptyState
    picture={<NotificationBell />}
    title={t('profile.requisites.notifications.empty_state.title')}
    text={t('profile.requisites.notifications.empty_state.subtitle')}
    layout={styles.empty}
  />
);

function NoticeRow({ notice }: { notice: TaxNotice }) {
  const { navigate } = useAppNavigation();
  const { notification_id: id, title, message, status, created_at: date } = notice;
  return (
    <Touchable
      feedback="fade"
      onPress={() => navigate('RuSelfemployedNotifItem', { id })}
      style={styles.row}
      testID={`tax_notice_${id}`}
    >
      <View style={styles.title}>
        <Text bold numberOfLines={1} style={styles.name}>
          {title}
        </Text>
        <UnreadDot hasUnread={status === 'NEW'} />
      </View>
      <Text numberOfLines={1}>{message}</Text>
      <Text kind="d2" color={colors.quietText}>
        {formatNoticeDate(date)}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: spaces.l, paddingVertical: spaces.s },
  loader: { alignSelf: 'center', marginTop: spaces.xxl },
  empty: { marginTop: spaces.xxl },
  row: {
    gap: spaces.xs,
    paddingHorizontal: spaces.l,
    paddingVertical: spaces.m,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  name: { flexShrink: 1 },
});
