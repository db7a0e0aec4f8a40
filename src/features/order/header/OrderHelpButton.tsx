import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Platform, StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getChatHelpID } from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';
import { isUserCourier } from '@/store/role/selectors';
import { colors, rem, sizes } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

interface Props {
  /** The number as the header shows it, for the first line of the question. */
  orderNumberTitle: string;
}

/** Asks the support about the order. */
export function OrderHelpButton({ orderNumberTitle }: Props) {
  const { navigate } = useAppNavigation();
  const helpChat = useAppSelector(getChatHelpID);
  const isCourier = useAppSelector(isUserCourier);
  if (isCourier) return null;

  const ask = () =>
    navigate('Chat', {
      id: helpChat,
      // The text brings a sign of its own for the number.
      insertInitialHelpMessage: t('chats.initial_message_from_order', {
        order: orderNumberTitle.replace('№', ''),
      }),
    });
  return (
    <Touchable
      aria-label={t('chats.help')}
      feedback="fade"
      onPress={ask}
      style={styles.button}
      testID="btn_order_help"
    >
      <MaterialIcons name="help-outline" size={rem(1.333)} color={colors.quietIcon} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    // In line with the page; a phone's header keeps a distance of its own.
    width: Platform.OS === 'web' ? rem(3.3333) : sizes.touch,
    height: sizes.touch,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
