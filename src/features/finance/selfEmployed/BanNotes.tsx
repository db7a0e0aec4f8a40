import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { getChatHelpID } from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';
import { TextLink } from '@/ui/buttons/TextLink';
import { Note } from '@/ui/sections/Note';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { BecomeSelfEmployedLink } from './BecomeSelfEmployedLink';
import type { BanNote } from './describeBan';

/** Why the tax service has ended the binding, and what the shop can do. */
export function BanNotes({ reason, notes }: { reason: string; notes: BanNote[] }) {
  const { navigate } = useAppNavigation();
  const helpChat = useAppSelector(getChatHelpID);
  return (
    <>
      {!!reason && (
        <View style={styles.title} role="alert">
          <FontAwesome name="times-circle" size={rem(1.2)} color={colors.error} />
          <Text color={colors.error} style={styles.text}>
            {reason}
          </Text>
        </View>
      )}
      {notes.map(({ kind, title, text, link }) => (
        <Note key={title} kind={kind} title={t(title)} text={t(text)}>
          {link === 'tax service' && <BecomeSelfEmployedLink />}
          {link === 'support' && (
            <TextLink onPress={() => navigate('Chat', { id: helpChat })} testID="link_tax_support">
              {t('profile.requisites.chat_btn')}
            </TextLink>
          )}
        </Note>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', gap: spaces.s },
  text: { flex: 1 },
});
