import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { onSearchInput } from '@/store/chats/chatsListActions';
import { getChatsSearchInput } from '@/store/chats/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { HeaderBackButton } from '@/ui/buttons/HeaderBackButton';
import { TextLink } from '@/ui/buttons/TextLink';
import { Touchable } from '@/ui/buttons/Touchable';
import { Input } from '@/ui/fields/Input';
import { Text } from '@/ui/texts/Text';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';

/** The title, or the search by an order's number in its place. */
export function ChatsListHeader() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const search = useAppSelector(getChatsSearchInput);
  // A search that is still on shows its field, also when the list opens anew.
  const [isSearching, setSearching] = useState(search !== '');
  const leave = () => {
    setSearching(false);
    if (search) dispatch(onSearchInput(''));
  };
  return (
    <View style={styles.row}>
      {isSearching ? (
        <>
          <HeaderBackButton onPress={leave} style={styles.back} testID="btn_chats_search_close" />
          <Input.Search
            autoFocus
            keyboardType="numeric"
            value={search}
            onChange={(text) => dispatch(onSearchInput(text))}
            layout={styles.field}
            testID="input_chats_search"
          />
        </>
      ) : (
        <>
          <Text kind="h1" role="heading" numberOfLines={1} style={styles.title}>
            {t('chats.header_title')}
          </Text>
          <TextLink onPress={() => navigate('FaqChats')} testID="btn_chats_help">
            {t('chats.help')}
          </TextLink>
          <Touchable
            aria-label={t('common.search')}
            feedback="fade"
            onPress={() => setSearching(true)}
            style={styles.search}
            testID="btn_chats_search"
          >
            <FontAwesome name="search" size={rem(1)} color={colors.black} />
          </Touchable>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: rem(3.2),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    paddingHorizontal: spaces.l,
  },
  title: { flex: 1 },
  search: {
    width: sizes.touch,
    height: sizes.touch,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: sizes.touch / 2,
    backgroundColor: colors.ground,
  },
  back: { marginLeft: -spaces.l, marginRight: -spaces.m },
  field: { flex: 1 },
});
