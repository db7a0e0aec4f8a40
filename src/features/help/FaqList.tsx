import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/store/hooks';
import { getFaqItemsList, type FaqKind } from '@/store/faq/selectors';
import { Card } from '@/ui/sections/Card';
import { spaces } from '@/ui/theme/theme';

import { FaqArticleRow } from './FaqArticleRow';
import { FaqChatSection } from './FaqChatSection';
import { FaqOrdersRow } from './FaqOrdersRow';

/** Help of one kind: the help centre, the questions about an order, or articles worth reading. */
export function FaqList({ type }: { type: FaqKind }) {
  const List = LISTS[type];
  return <List />;
}

function Sections() {
  const sections = useAppSelector((state) => getFaqItemsList(state, 'chat'));
  return (
    <View style={styles.sections}>
      {sections.map((section) => (
        <FaqChatSection key={section.id} section={section} />
      ))}
    </View>
  );
}

/** One answer at a time. */
function OrderQuestions() {
  const entries = useAppSelector((state) => getFaqItemsList(state, 'orders'));
  const [opened, setOpened] = useState<number>();
  if (entries.length === 0) return null;
  return (
    <Card isFlush>
      {entries.map((entry, index) => (
        <FaqOrdersRow
          key={entry.id}
          entry={entry}
          isOpen={entry.id === opened}
          isLast={index === entries.length - 1}
          onPress={() => setOpened(entry.id === opened ? undefined : entry.id)}
        />
      ))}
    </Card>
  );
}

function Articles() {
  const articles = useAppSelector((state) => getFaqItemsList(state, 'articles'));
  if (articles.length === 0) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.articles}
    >
      {articles.map((article) => (
        <FaqArticleRow key={article.id} article={article} />
      ))}
    </ScrollView>
  );
}

const LISTS = { chat: Sections, orders: OrderQuestions, articles: Articles };

const styles = StyleSheet.create({
  sections: { gap: spaces.xl },
  // From edge to edge of the screen, beginning at the column.
  strip: { marginHorizontal: -spaces.l, flexGrow: 0 },
  articles: { gap: spaces.m, paddingHorizontal: spaces.l },
});
