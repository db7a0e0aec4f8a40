import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { TabBanners } from '@/features/banners/TabBanners';
import type { ChatItem } from '@/store/chats/chatRecords';
import { TYPES } from '@/store/chats/chatTypes';
import {
  getChatsSearchInput,
  getChatsSorted_APIS,
  isChatsListComing,
  isChatsListFetching_APIS,
  isChatsListFull_APIS,
  isChatsListOutdated,
} from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';
import { LongList } from '@/ui/lists/LongList';
import { Screen } from '@/ui/screens/Screen';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { rem } from '@/ui/theme/theme';

import { ChatsListHeader } from './ChatsListHeader';
import { ChatsListRow, ROW_HEIGHT } from './ChatsListRow';
import { ChatsListTabs } from './ChatsListTabs';
import { EmptyChats } from './EmptyChats';
import { useChatPages } from './useChatPages';

const keyOf = ({ id }: ChatItem) => String(id);

/** The shop's chats. */
export function ChatsListScreen() {
  const { navigate } = useAppNavigation();
  const chats = useAppSelector(getChatsSorted_APIS);
  const isFetching = useAppSelector(isChatsListFetching_APIS);
  const isComing = useAppSelector(isChatsListComing);
  const isOutdated = useAppSelector(isChatsListOutdated);
  const isFull = useAppSelector(isChatsListFull_APIS);
  const { load, refresh, isPulled, hasFailed } = useChatPages();

  const open = useCallback(({ id, isArchive }: ChatItem) => navigate('Chat', { id, isArchive }), [navigate]);
  const renderRow = useCallback(
    ({ item, index }: { item: ChatItem; index: number }) => (
      <ChatsListRow chat={item} onPress={open} testID={`chat_row_${index}`} />
    ),
    [open],
  );
  const header = useMemo(
    () => (
      <View>
        <ChatsListHeader />
        <ChatsListTabs />
        {hasFailed && <FailedLoad onRetry={() => void load(true)} layout={styles.failed} />}
      </View>
    ),
    [hasFailed, load],
  );
  const isGrowing = isFetching && !isPulled && chats.length > 0;
  const isSearching = useAppSelector(getChatsSearchInput) !== '';
  // The notifications stay on top of whatever is searched for.
  const hasFoundNone = isSearching && !isComing && chats.length === 1 && chats[0].type === TYPES.BOT;
  return (
    <Screen edges={['top']}>
      <TabBanners />
      <LongList
        data={chats}
        renderItem={renderRow}
        keyExtractor={keyOf}
        rowHeight={ROW_HEIGHT}
        isOutdated={isOutdated}
        refreshing={isPulled}
        onRefresh={() => void refresh()}
        onEndReached={isComing || isFull || hasFailed ? undefined : () => void load()}
        onEndReachedThreshold={0.5}
        ListHeaderComponent={header}
        ListEmptyComponent={hasFailed ? null : <EmptyChats isFetching={isComing} />}
        ListFooterComponent={
          hasFoundNone && !hasFailed ? (
            <EmptyChats isFetching={false} />
          ) : (
            <View style={styles.more}>{isGrowing && <DotsLoader />}</View>
          )
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  failed: { marginTop: rem(1) },
  more: { height: rem(3), alignItems: 'center', justifyContent: 'center' },
});
