import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useWindowDimensions } from 'react-native';

import { t } from '@/core/texts/i18n';
import { links } from '@/platform/links';
import { useAppSelector } from '@/store/hooks';
import { getShopCatalogLink, getShopUrl } from '@/store/shop/selectors';
import { Button } from '@/ui/buttons/Button';
import { colors, rem } from '@/ui/theme/theme';
import { PullUp } from '@/ui/windows/PullUp';

const HEIGHT = rem(18);

/** Where to look at the shop as its customers do. */
export function ShopfrontPullUp() {
  const { height } = useWindowDimensions();
  const shopUrl = useAppSelector(getShopUrl);
  const { app_link: appLink, mobile_link: mobileLink } = useAppSelector(getShopCatalogLink);
  const openInApp = async () => {
    const isOpen = Boolean(appLink) && (await links.open(appLink!));
    if (!isOpen && mobileLink) void links.open(mobileLink);
  };
  return (
    <PullUp.Component showStatic uid={PullUp.UID.PRODUCTS_SHOWCASE} headerIndent={height - HEIGHT}>
      <PullUp.Page title={t('product_in_list.showcase_modal_title')}>
        <Button
          kind="outlined"
          icon={<FontAwesome name="external-link" size={rem(1)} color={colors.greenText} />}
          title={t('product_in_list.showcase_modal_site')}
          onPress={() => shopUrl && void links.open(shopUrl)}
          testID="btn_shopfront_site"
        />
        <Button
          kind="outlined"
          icon={<FontAwesome name="mobile" size={rem(1.3)} color={colors.greenText} />}
          title={t('product_in_list.showcase_modal_app')}
          onPress={() => void openInApp()}
          testID="btn_shopfront_app"
        />
      </PullUp.Page>
    </PullUp.Component>
  );
}
