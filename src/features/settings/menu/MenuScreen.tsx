import FontAwesome from '@expo/vector-icons/FontAwesome';
import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { TabBanners } from '@/features/banners/TabBanners';
import { links } from '@/platform/links';
import { getChatHelpID } from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';
import { canUserEditShop } from '@/store/role/selectors';
import { getShopBanners, getShopID, getShopOffertaLink, getShopPrivacyLink } from '@/store/shop/selectors';
import { updater } from '@/store/updater/selectors';
import { getVorlyLink, getVorlyStatus, isVorlyStatusVisible } from '@/store/vorly/selectors';
import { Screen } from '@/ui/screens/Screen';
import { MenuRow } from '@/ui/sections/MenuRow';
import { UnreadDot } from '@/ui/states/UnreadDot';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { CopyChip } from './CopyChip';
import { CommunityPicture } from './pictures/CommunityPicture';
import { ProfileButton } from './ProfileButton';
import { PromoCard } from './PromoCard';
import { PromoCards } from './PromoCards';

/** The way to everything that isn't an order, an item or a chat. */
export const MenuScreen = () => (
  <Screen>
    <TabBanners />
    <ScrollView style={styles.ground} contentContainerStyle={styles.content}>
      <View style={styles.head}>
        <ProfileButton />
        <PromoCards />
      </View>
      <ShopRows />
      <HelpRows />
      <DocumentRows />
      <PartnersCard />
    </ScrollView>
  </Screen>
);

function ShopRows() {
  const { navigate } = useAppNavigation();
  const hasSync = useAppSelector(isVorlyStatusVisible);
  const isSyncOn = useAppSelector(getVorlyStatus);
  const syncLink = useAppSelector(getVorlyLink);
  const canEdit = useAppSelector(canUserEditShop);
  const shopID = useAppSelector(getShopID);
  if (!hasSync && !canEdit) return null;
  return (
    <View>
      {hasSync && (
        <MenuRow
          title={t('profile.vorly_status.title')}
          icon="refresh"
          state={{
            text: t(isSyncOn ? 'profile.vorly_status.active_tag' : 'profile.vorly_status.inactive_tag'),
            isOn: isSyncOn,
          }}
          onPress={() => void links.open(syncLink)}
          isLast={!canEdit}
          testID="menu_sync"
        />
      )}
      {canEdit && (
        <>
          <MenuRow
            title={t('user.main_data_reg_title')}
            icon="home"
            aside={<CopyChip text={`ID: ${shopID}`} testID="btn_copy_shop_id" />}
            onPress={() => navigate('SettingsAboutShop')}
            testID="menu_about_shop"
          />
          <MenuRow
            title={t('settings.account')}
            icon="credit-card"
            onPress={() => navigate('SettingsFinanceMethods')}
            testID="menu_accounts"
          />
          <MenuRow
            title={t('settings.timetable.title')}
            icon="clock-o"
            onPress={() => navigate('SettingsScheduleMain')}
            testID="menu_schedule"
          />
          <MenuRow
            title={t('settings.staff')}
            icon="users"
            onPress={() => navigate('SettingsStaff')}
            isLast
            testID="menu_staff"
          />
        </>
      )}
    </View>
  );
}

function HelpRows() {
  const { navigate } = useAppNavigation();
  const helpChat = useAppSelector(getChatHelpID);
  const { sellerBlogLink } = useAppSelector(getShopBanners);
  return (
    <View>
      <MenuRow
        title={t('settings_united.support')}
        text={t('profile.shop_help_subtitle_btn')}
        icon="question-circle-o"
        onPress={() => navigate('FaqChats')}
        testID="menu_support"
      />
      <MenuRow
        title={t('chats.admin_name')}
        text={t('profile.shop_help_title_btn')}
        icon="comments-o"
        onPress={() => navigate('Chat', { id: helpChat })}
        isLast={!sellerBlogLink}
        testID="menu_help_chat"
      />
      {!!sellerBlogLink && (
        <MenuRow
          title={t('settings.blog_link')}
          text={t('settings.blog_link_desc')}
          icon="newspaper-o"
          onPress={() => void links.open(sellerBlogLink)}
          isLast
          testID="menu_blog"
        />
      )}
    </View>
  );
}

function DocumentRows() {
  const { navigate } = useAppNavigation();
  const terms = useAppSelector(getShopOffertaLink);
  const privacy = useAppSelector(getShopPrivacyLink);
  const { hasNew } = useAppSelector(updater);
  return (
    <View>
      <MenuRow
        title={t('profile.shop_service_subtitle_btn')}
        icon="file-text-o"
        onPress={() => void links.open(terms)}
        testID="menu_terms"
      />
      <MenuRow
        title={t('settings_united.policy')}
        icon="lock"
        onPress={() => void links.open(privacy)}
        testID="menu_privacy"
      />
      <MenuRow
        title={t('navigation.version')}
        icon={
          <View>
            <FontAwesome name="info-circle" size={rem(1.15)} color={colors.greenText} />
            <UnreadDot hasUnread={!!hasNew} layout={styles.dot} />
          </View>
        }
        onPress={() => navigate('SystemInfo')}
        isLast
        testID="menu_about"
      />
    </View>
  );
}

function PartnersCard() {
  const { partnersTg, partnersTgLink } = useAppSelector(getShopBanners);
  if (!partnersTg || !partnersTgLink) return null;
  return (
    <View style={styles.head}>
      <PromoCard
        title={t('settings_united.partners_tg_title')}
        text={t('settings_united.partners_tg_desc')}
        picture={<CommunityPicture width={rem(3.5)} />}
        ground="#E8F1FA"
        onPress={() => void links.open(partnersTgLink)}
        testID="card_partners"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: colors.ground },
  content: { gap: spaces.s, paddingBottom: spaces.l },
  head: { gap: spaces.l, padding: spaces.l, backgroundColor: colors.white },
  dot: { position: 'absolute', top: -rem(0.15), right: -rem(0.25) },
});
