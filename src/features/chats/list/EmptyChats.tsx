import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { onSearchInput } from '@/store/chats/chatsListActions';
import { getChatsSearchInput } from '@/store/chats/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { EmptyState } from '@/ui/states/EmptyState';
import { colors, rem } from '@/ui/theme/theme';

/** In the place of the chats: they are coming, none was found, or there are none. */
export function EmptyChats({ isFetching }: { isFetching: boolean }) {
  const dispatch = useAppDispatch();
  const isSearching = useAppSelector(getChatsSearchInput) !== '';
  if (isFetching) {
    return (
      <View style={styles.place}>
        <DotsLoader />
      </View>
    );
  }
  return isSearching ? (
    <EmptyState
      picture={<FontAwesome name="search" size={rem(3)} color={colors.gray} />}
      text={t('chats.empty_search_list')}
      button={{
        title: t('chats.empty_search_list_btn'),
        onPress: () => dispatch(onSearchInput('')),
        testID: 'btn_chats_all',
      }}
      layout={styles.place}
    />
  ) : (
    <EmptyState
      picture={<FontAwesome name="comments-o" size={rem(4)} color={colors.gray} />}
      title={t('chats.fully_empty_list')}
      layout={styles.place}
    />
  );
}

const styles = StyleSheet.create({ place: { paddingTop: rem(5), alignItems: 'center' } });
