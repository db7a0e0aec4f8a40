import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { links } from '@/platform/links';
import { useAppSelector } from '@/store/hooks';
import { getShopBanners } from '@/store/shop/selectors';
import { getVorlyLink, isVorlyBannerVisible } from '@/store/vorly/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { VorlyPicture } from '@/ui/pictures/VorlyPicture';
import { Text } from '@/ui/texts/Text';
import { colors, rem, screen, spaces } from '@/ui/theme/theme';

import { MerchPicture } from './pictures/MerchPicture';
import { PartnerShopPicture } from './pictures/PartnerShopPicture';
import { SchoolPicture } from './pictures/SchoolPicture';
import { PromoCard } from './PromoCard';

const PICTURE = rem(3.5);
/** The next card looks in. */
const WIDTH = screen.width - rem(4);
const FULL_WIDTH = screen.width - 2 * spaces.l;

type Card = ComponentProps<typeof PromoCard>;

/** What the server offers to this shop. */
function useCards(): Card[] {
  const { navigate } = useAppNavigation();
  const hasVorly = useAppSelector(isVorlyBannerVisible);
  const vorlyLink = useAppSelector(getVorlyLink);
  const banners = useAppSelector(getShopBanners);
  const cards: (Card | false)[] = [
    hasVorly &&
      !!vorlyLink && {
        title: t('profile.vorly_banner.title'),
        text: t('profile.vorly_banner.text'),
        picture: <VorlyPicture width={PICTURE} />,
        ground: '#FFE9D7',
        onPress: () => void links.open(vorlyLink),
        children: <Label>{t('profile.vorly_banner.btn')}</Label>,
        testID: 'card_vorly',
      },
    !!banners.attributes &&
      !!banners.attributesLink && {
        title: t('settings_united.attributes_title'),
        text: t('settings_united.attributes_desc'),
        picture: <MerchPicture width={PICTURE} />,
        ground: '#FDF0EE',
        onPress: () => navigate('MerchOrdersList'),
        testID: 'card_merch',
      },
    !!banners.druvoBanner &&
      !!banners.druvoBannerLink && {
        title: t('profile.druvo_banner.title'),
        text: t('profile.druvo_banner.text'),
        picture: <PartnerShopPicture width={PICTURE} />,
        ground: '#FFF3D9',
        children: (
          <Touchable
            role="link"
            feedback="fade"
            height={rem(1.8)}
            onPress={() => void links.open(banners.druvoBannerLink)}
            testID="btn_druvo"
          >
            <Label>{t('profile.druvo_banner.btn')}</Label>
          </Touchable>
        ),
        testID: 'card_druvo',
      },
    !!banners.qvSchoolBanner &&
      !!banners.qvSchoolBannerLink && {
        title: t('profile.school_banner.title'),
        text: t('profile.school_banner.text'),
        picture: <SchoolPicture width={PICTURE} />,
        ground: colors.chosenGround,
        onPress: () => void links.open(banners.qvSchoolBannerLink),
        testID: 'card_school',
      },
  ];
  return cards.filter((card) => card !== false);
}

const Label = ({ children }: { children: string }) => (
  <Text bold kind="d2" style={styles.label}>
    {children}
  </Text>
);

/** Side by side: the rows that people come for stay on the first page. */
export function PromoCards() {
  const cards = useCards();
  if (!cards.length) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      style={styles.frame}
      contentContainerStyle={styles.cards}
    >
      {cards.map((card) => (
        <PromoCard key={card.testID} {...card} width={cards.length > 1 ? WIDTH : FULL_WIDTH} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 0, marginHorizontal: -spaces.l },
  cards: { flexGrow: 1, gap: spaces.m, paddingHorizontal: spaces.l },
  label: {
    alignSelf: 'flex-start',
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.xs,
    borderRadius: rem(1),
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
});
