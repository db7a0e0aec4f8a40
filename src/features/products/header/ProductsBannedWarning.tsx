import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { getChatHelpID } from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';
import { getShopModeration, isShopBanned, isShopClosed } from '@/store/shop/selectors';
import type { RootState } from '@/store/types';
import { InlineLink } from '@/ui/buttons/InlineLink';
import { Text } from '@/ui/texts/Text';
import { colors, radii, spaces } from '@/ui/theme/theme';

function findReason(state: RootState): 'self' | 'banned' | undefined {
  const { isModerationFetching, wasModerationFetched, onModeration } = getShopModeration(state);
  if (onModeration || !(isModerationFetching || wasModerationFetched)) return undefined;
  if (isShopClosed(state)) return 'self';
  return isShopBanned(state) ? 'banned' : undefined;
}

/** Says that nobody sees the products, and what to do about it. */
export function ProductsBannedWarning({ layout }: { layout?: StyleProp<ViewStyle> }) {
  const { navigate } = useAppNavigation();
  const reason = useAppSelector(findReason);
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
