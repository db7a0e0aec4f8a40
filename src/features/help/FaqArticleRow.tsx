import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { FaqArticle } from '@/store/faq/faqRequests';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces, textScale } from '@/ui/theme/theme';

export function FaqArticleRow({ article: { id, title } }: { article: FaqArticle }) {
  const { push } = useAppNavigation();
  return (
    <Touchable
      role="link"
      feedback="fade"
      onPress={() => push('AdviceArticle', { id })}
      style={styles.card}
      testID={`faq_article_${id}`}
    >
      <Text kind="d2" numberOfLines={3}>
        {title}
      </Text>
      <View aria-hidden style={styles.arrow}>
        <FontAwesome name="angle-right" size={rem(1.2)} color={colors.greenText} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: rem(8.7333) * textScale,
    minHeight: rem(6.6667) * textScale,
    justifyContent: 'space-between',
    padding: spaces.m,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.card,
    backgroundColor: colors.white,
  },
  arrow: { alignSelf: 'flex-end' },
});
