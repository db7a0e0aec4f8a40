import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { getChatHelpID } from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';
import { InlineLink } from '@/ui/buttons/InlineLink';
import { Text } from '@/ui/texts/Text';
import { colors, radii, spaces } from '@/ui/theme/theme';

import { findHiddenReason } from './findHiddenReason';

/** Says that nobody sees the products, and what to do about it. */
export function ProductsBannedWarning({ layout }: { layout?: StyleProp<ViewStyle> }) {
  const { navigate } = useAppNavigation();
  const reason = useAppSelector(findHiddenReason);
  const helpChat = useAppSelector(getChatHelpID);
  if (!reason) return null;
  return (
    <View role="alert" style={[styles.box, layout]} testID="products_banned">
      <Text bold color={colors.error}>
        {t(`products_banned_warning.${reason}`)}
      </Text>
      <Text kind="d2" color={colors.error}>
        {t(`products_banned_warning.${reason}_desc`)}
        {reason === 'banned' && (
          <InlineLink color={colors.error} onPress={() => navigate('Chat', { id: helpChat })}>
            {t('products_banned_warning.banned_btn')}
          </InlineLink>
        )}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: spaces.xs, padding: spaces.m, borderRadius: radii.card, backgroundColor: '#FFECEE' },
});
