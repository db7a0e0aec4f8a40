import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getChatHelpID } from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';
import { HeaderBackButton } from '@/ui/buttons/HeaderBackButton';
import { Text } from '@/ui/texts/Text';
import { TextLink } from '@/ui/buttons/TextLink';
import { colors, rem, spaces } from '@/ui/theme/theme';

interface Props {
  /** Stands in place of the dots. */
  title?: string;
  /** The last step, from 0, that is reached. */
  countActive?: number;
  showBack?: boolean;
  /** In place of the way to the screen before. */
  goBack?: () => void;
}

const STEPS = [0, 1, 2];

/** The header of a form in steps: the way back, how far one has come, and somebody who helps. */
export function StepHeader({ title, countActive = -1, showBack, goBack }: Props) {
  const navigation = useAppNavigation();
  const helpChat = useAppSelector(getChatHelpID);
  return (
    <View style={styles.header}>
      <View style={styles.side}>
        {showBack && <HeaderBackButton onPress={() => (goBack ?? navigation.goBack)()} />}
      </View>
      {title ? (
        <Text bold centered numberOfLines={2} style={styles.title}>
          {title}
        </Text>
      ) : (
        <View role="img" aria-label={`${countActive + 1} / ${STEPS.length}`} style={styles.dots}>
          {STEPS.map((step) => (
            <View key={step} style={[styles.dot, step <= countActive && styles.active]} />
          ))}
        </View>
      )}
      <View style={[styles.side, styles.right]}>
        {!!helpChat && (
          <TextLink onPress={() => navigation.navigate('Chat', { id: helpChat })} testID="btn_step_support">
            {t('chats.live_chat')}
          </TextLink>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: rem(3), flexDirection: 'row', alignItems: 'center', backgroundColor: colors.white },
  side: { flex: 1 },
  right: { alignItems: 'flex-end', paddingRight: spaces.l },
  title: { flexShrink: 1, maxWidth: '50%', paddingHorizontal: spaces.xs },
  dots: { flexDirection: 'row', gap: spaces.s },
  dot: { width: rem(0.5), height: rem(0.5), borderRadius: rem(0.25), backgroundColor: colors.unlit },
  active: { backgroundColor: colors.green },
});
