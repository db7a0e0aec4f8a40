import { View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { FaqSection } from '@/store/faq/faqRequests';
import { MenuRow } from '@/ui/sections/MenuRow';
import { Text } from '@/ui/texts/Text';
import { spaces } from '@/ui/theme/theme';

export function FaqChatSection({ section: { header, questions } }: { section: FaqSection }) {
  const { push } = useAppNavigation();
  return (
    <View>
      <Text kind="h3" role="heading" style={{ paddingHorizontal: spaces.l }}>
        {header}
      </Text>
      {questions.map(({ id, question }, index) => (
        <MenuRow
          key={id}
          title={question}
          isLast={index === questions.length - 1}
          onPress={() => push('Faq', { id })}
          testID={`faq_question_${id}`}
        />
      ))}
    </View>
  );
}
