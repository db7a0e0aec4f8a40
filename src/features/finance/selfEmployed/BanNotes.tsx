import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { getChatHelpID } from '@/store/chats/selectors';
import { RU_FNS_BAN_STATUS, type TaxBinding } from '@/store/financeNew/types';
import { useAppSelector } from '@/store/hooks';
import { TextLink } from '@/ui/buttons/TextLink';
import { Note } from '@/ui/sections/Note';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { BecomeSelfEmployedLink } from './BecomeSelfEmployedLink';

const { EMPTY, DISCONNECTED_ACCOUNT, LOST_SELF_STATUS, BUSINESS_OPENED } = RU_FNS_BAN_STATUS;

/** Why the tax service has ended the binding, and what the shop can do. */
export function BanNotes({ banStatus, banTitle }: Pick<TaxBinding, 'banStatus' | 'banTitle'>) {
  const { navigate } = useAppNavigation();
  const helpChat = useAppSelector(getChatHelpID);
  return (
    <>
      {!!banTitle && (
        <View style={styles.title} role="alert">
          <FontAwesome name="times-circle" size={rem(1.2)} color={colors.error} />
          <Text color={colors.error} style={styles.text}>
            {banTitle}
          </Text>
        </View>
      )}
      {banStatus === DISCONNECTED_ACCOUNT && (
        <Note
          title={t('profile.requisites.reconnect_fns.need_access_banner.title')}
          text={t('profile.requisites.reconnect_fns.need_access_banner.self_employed_text')}
        />
      )}
      {banStatus === LOST_SELF_STATUS && (
        <Note
          kind="warning"
          title={t('profile.requisites.reconnect_fns.lost_status_banner.self_employed_title')}
          text={t('profile.requisites.reconnect_fns.lost_status_banner.self_employed_text')}
        >
          <BecomeSelfEmployedLink />
        </Note>
      )}
      {banStatus === BUSINESS_OPENED && (
        <Note
          kind="warning"
          title={t('profile.requisites.reconnect_fns.changed_status_banner.title')}
          text={t('profile.requisites.reconnect_fns.changed_status_banner.text')}
        />
      )}
      {banStatus !== EMPTY && banStatus !== DISCONNECTED_ACCOUNT && (
        <Note
          title={t('profile.requisites.reconnect_fns.edit_status_banner.title')}
          text={t('profile.requisites.reconnect_fns.edit_status_banner.self_employed_text')}
        >
          <TextLink onPress={() => navigate('Chat', { id: helpChat })} testID="link_tax_support">
            {t('profile.requisites.chat_btn')}
          </TextLink>
        </Note>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', gap: spaces.s },
  text: { flex: 1 },
});
