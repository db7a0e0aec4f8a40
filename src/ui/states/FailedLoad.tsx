import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/core/texts/i18n';

import { Text } from '../texts/Text';
import { TextLink } from '../buttons/TextLink';
import { colors, radii, rem, spaces } from '../theme/theme';

interface Props {
  /** What the server has said. */
  reason?: string;
  onRetry?: () => void;
  layout?: StyleProp<ViewStyle>;
}

/** A load that brought nothing. What was there before stays below it. */
export const FailedLoad = ({ reason, onRetry, layout }: Props) => (
  <View style={[styles.box, layout]} role="alert">
    <FontAwesome name="exclamation-circle" size={rem(1.3)} color={colors.error} />
    <Text kind="d2" style={styles.text}>
      {reason || t('common.was_error_chat_support')}
    </Text>
    {onRetry && (
      <TextLink testID="btn_load_retry" onPress={onRetry}>
        {t('net.retry')}
      </TextLink>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spaces.s,
    marginHorizontal: rem(1),
    marginBottom: rem(1),
    padding: spaces.m,
    borderRadius: radii.card,
    backgroundColor: colors.errorGround,
  },
  text: { flexShrink: 1, flexGrow: 1, flexBasis: rem(10) },
});
