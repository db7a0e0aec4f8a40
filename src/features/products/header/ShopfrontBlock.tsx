import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { links } from '@/platform/links';
import { useAppSelector } from '@/store/hooks';
import { getShopUrl, getShopZeroTaxBlogPost } from '@/store/shop/selectors';
import { Button } from '@/ui/buttons/Button';
import { InlineLink } from '@/ui/buttons/InlineLink';
import { Card } from '@/ui/sections/Card';
import { Text } from '@/ui/texts/Text';
import { useCopy } from '@/ui/texts/useCopy';
import { colors, rem, spaces } from '@/ui/theme/theme';

/** The shop's own page, where customers buy without the marketplace's fee. */
export function ShopfrontBlock({ onModalShow }: { onModalShow: () => void }) {
  const shopUrl = useAppSelector(getShopUrl);
  const article = useAppSelector(getShopZeroTaxBlogPost);
  const { isCopied, copy } = useCopy();
  return (
    <Card layout={styles.card}>
      <View style={styles.head}>
        <Text kind="h3" role="heading">
          {t('product_in_list.showcase_title')}
        </Text>
        {!!article && (
          <Text kind="d2">
            <InlineLink onPress={() => void links.open(article)}>
              {t('product_in_list.showcase_zero')}
            </InlineLink>
          </Text>
        )}
      </View>
      <View style={styles.buttons}>
        <Button
          kind="outlined"
          height={HEIGHT}
          icon={<FontAwesome name="clone" size={rem(0.8)} color={colors.greenText} />}
          title={t(isCopied ? 'common.copied' : 'product_in_list.showcase_link')}
          onPress={() => shopUrl && void copy(shopUrl)}
          layout={styles.button}
          testID="btn_shopfront_copy"
        />
        <Button
          height={HEIGHT}
          title={t('product_in_list.showcase_redirect')}
          onPress={onModalShow}
          layout={styles.button}
          testID="btn_shopfront_open"
        />
      </View>
    </Card>
  );
}

const HEIGHT = rem(2.3);

const styles = StyleSheet.create({
  card: { gap: spaces.m, padding: spaces.m },
  /** Where both don't fit into one line, the link takes the next. */
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: spaces.s,
  },
  buttons: { flexDirection: 'row', gap: spaces.s },
  button: { flexGrow: 1, flexBasis: '40%' },
});
