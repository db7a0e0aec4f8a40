import { useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';

import { useRouteParams } from '@/core/navigation/useAppNavigation';
import { fetchOneToChat } from '@/store/faq/faqActions';
import { getFaqSingleItem } from '@/store/faq/selectors';
import { useAppSelector } from '@/store/hooks';
import { useLoading } from '@/store/useLoading';
import { Screen } from '@/ui/screens/Screen';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/texts/Text';
import { spaces } from '@/ui/theme/theme';

import { ArticleRating } from './ArticleRating';

/** One question with its answer. Opened as an article, it asks whether it was useful. */
export function AdviceArticleScreen() {
  useScreenHeader({ title: '' });
  const { name } = useRoute();
  const { id = '' } = useRouteParams<'AdviceArticle'>();
  const item = useAppSelector(getFaqSingleItem);
  // Links and notices know it by a text.
  const isKnown = String(item?.id) === String(id);
  const loading = useLoading(fetchOneToChat(id), { when: !isKnown, about: id });
  return (
    <Screen edges={['bottom']}>
      <Loaded isKnown={isKnown} {...loading}>
        <ScrollView contentContainerStyle={styles.content}>
          <Text kind="h1" role="heading">
            {item?.question}
          </Text>
          <Text selectable>{item?.answer}</Text>
        </ScrollView>
        {name === 'AdviceArticle' && <ArticleRating key={id} id={id} />}
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: spaces.m, padding: spaces.l, paddingTop: spaces.s },
});
