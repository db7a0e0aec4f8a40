import { View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { getProductRecommendationsText } from '@/store/products/selectors';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';
import { PullUp } from '@/ui/windows/PullUp';

/** What would make a product sell better. */
export function ProductRecommendationsPullUp({ recommendations }: { recommendations: string[] }) {
  const texts = useAppSelector((state) => getProductRecommendationsText(state, recommendations));
  return (
    <PullUp.Component fillAll uid={PullUp.UID.PRODUCT_RECOMMENDATIONS}>
      <PullUp.Page title={t('product_in_list.recommendations_title')}>
        {texts.map(({ title, text }) => (
          <View key={title}>
            <Text bold>{title}</Text>
            <Text color={colors.quietText}>{text}</Text>
          </View>
        ))}
      </PullUp.Page>
    </PullUp.Component>
  );
}
