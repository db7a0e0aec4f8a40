import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { DialogButton } from '@/platform/dialogs';
import { Touchable } from '@/ui/buttons/Touchable';
import { Spinner } from '@/ui/states/Spinner';
import { colors, rem, sizes } from '@/ui/theme/theme';
import { showActionSheet } from '@/ui/windows/showActionSheet';

interface Props {
  options: DialogButton[];
  isFetching: boolean;
}

/** Offers what can be sent beside a text. */
export const ChatActionsButton = ({ options, isFetching }: Props) => (
  <Touchable
    aria-label={t('common.add')}
    disabled={isFetching}
    feedback="fade"
    onPress={() => showActionSheet(options)}
    style={styles.button}
    testID="btn_chat_add"
  >
    {isFetching ? (
      <Spinner />
    ) : (
      <View>
        <FontAwesome name="plus" size={rem(1.2)} color={colors.label} />
      </View>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    width: sizes.touch,
    height: Math.max(sizes.touch, rem(2.6)),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
