import { View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { getFaqItemsList } from '@/store/faq/selectors';
import { useAppSelector } from '@/store/hooks';
import { Text } from '@/ui/texts/Text';
import { spaces } from '@/ui/theme/theme';

import { FaqList } from './FaqList';

/** Below an order: what others ask about such a one, and articles for a quiet minute. */
export function OrderHelp() {
  const hasHelp = useAppSelector(
    (state) => getFaqItemsList(state, 'orders').length + getFaqItemsList(state, 'articles').length > 0,
  );
  if (!hasHelp) return null;
  return (
    <View style={{ gap: spaces.m, marginTop: spaces.l }}>
      <Text kind="h3" role="heading">
        {t('faq.help')}
      </Text>
      <FaqList type="orders" />
      <FaqList type="articles" />
    </View>
  );
}
