import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { getChatHelpID } from '@/store/chats/selectors';
import { fetchAllToChat, onSearchInChat } from '@/store/faq/faqActions';
import { getFaqItemsList, isFaqListFound } from '@/store/faq/selectors';
import { useAppSelector } from '@/store/hooks';
import { useLoading } from '@/store/useLoading';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/fields/Input';
import { RefreshControl } from '@/ui/gestures/RefreshControl';
import { Screen } from '@/ui/screens/Screen';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { colors, hairline, rem, spaces, textScale } from '@/ui/theme/theme';
import { useChange } from '@/ui/time/useChange';
import { useLasting } from '@/ui/time/useLasting';

import { FaqHint } from './FaqHint';
import { FaqList } from './FaqList';
import { NewMessageTeaser, useNewMessage } from './NewMessageTeaser';

/** A quick answer comes without a flicker. */
const PATIENCE = 250;

/** The help centre: questions by subject, a search through them, and the way to somebody who answers others. */
export function FaqChatsScreen() {
  useScreenHeader({ title: t('faq.help') });
  const { push } = useAppNavigation();
  const helpChat = useAppSelector(getChatHelpID);
  const news = useNewMessage();
  const [text, setText] = useState('');
  /** What the list is asked for: a pull brings all of it, whatever is typed. */
  const [search, setSearch] = useState('');
  const type = (typed: string) => {
    setText(typed);
    setSearch(typed.trim());
  };
  const { isLoading, hasFailed, answer, retry } = useLoading(
    search ? onSearchInChat(search) : fetchAllToChat(),
    { about: search },
  );
  const isEmpty = useAppSelector((state) => getFaqItemsList(state, 'chat')).length === 0;
  const isFound = useAppSelector(isFaqListFound);
  const isOutdated = useLasting((isLoading || hasFailed) && (isFound || !!search), PATIENCE);
  const [isPulled, setPulled] = useState(false);
  useChange(isLoading, () => {
    if (!isLoading) setPulled(false);
  });
  const toChat = () => push('Chat', { id: helpChat });

  const renderContent = () => {
    if (!isEmpty) {
      return (
        <View style={isOutdated && styles.outdated}>
          <FaqList type="chat" />
        </View>
      );
    }
    if (hasFailed) return null;
    // What a search hasn't found stays away while the next letters are looked for.
    if (isLoading && !(search && answer)) return <DotsLoader layout={styles.loader} />;
    return search ? (
      <EmptyState text={t('faq.empty_search')} />
    ) : (
      <EmptyState title={t('faq.empty_list_item_text')} />
    );
  };
  return (
    <Screen edges={['bottom']}>
      <View style={styles.head}>
        {news && !text ? (
          <NewMessageTeaser text={news} onPress={toChat} />
        ) : (
          <Input.Search
            placeholder={t('faq.search')}
            value={text}
            onChange={type}
            testID="input_faq_search"
          />
        )}
      </View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        refreshControl={
          <RefreshControl
            refreshing={isPulled && isLoading}
            onRefresh={() => {
              setPulled(true);
              if (search) setSearch('');
              else void retry();
            }}
          />
        }
        contentContainerStyle={styles.content}
      >
        {hasFailed && <FailedLoad onRetry={() => void retry()} />}
        {renderContent()}
      </ScrollView>
      <View style={styles.foot}>
        {!isLoading && <FaqHint />}
        <Button kind="text" title={t('faq.to_help_chat')} onPress={toChat} testID="btn_faq_chat" />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: spaces.l, paddingVertical: spaces.s },
  content: { flexGrow: 1, paddingTop: spaces.m, paddingBottom: rem(6.5) * textScale },
  // Questions of another search.
  outdated: { opacity: 0.35 },
  loader: { alignSelf: 'center', marginTop: rem(3) },
  foot: {
    paddingHorizontal: spaces.l,
    paddingVertical: spaces.xs,
    borderTopWidth: hairline,
    borderColor: colors.line,
  },
});
