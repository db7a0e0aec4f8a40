import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Text } from '../texts/Text';
import { colors, rem, sizes } from '../theme/theme';
import { Touchable } from '../buttons/Touchable';
import { useCopy } from '../texts/useCopy';

interface Props {
  title: string;
}

/** A header's title that can be copied. */
export function HeaderTitleWithCopy({ title }: Props) {
  const { isCopied, copy } = useCopy();
  return (
    <View style={styles.row}>
      <Text bold role="heading" level={1} numberOfLines={1} centered style={styles.title}>
        {title}
      </Text>
      <Touchable
        aria-label={t(isCopied ? 'common.copied' : 'common.copy')}
        feedback="fade"
        onPress={() => void copy(title)}
        style={styles.button}
        testID="btn_header_copy"
      >
        <MaterialIcons
          name={isCopied ? 'check' : 'content-copy'}
          size={rem(1)}
          color={isCopied ? colors.green : colors.quietIcon}
        />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    // So that the title, not title and button, stands in the middle.
    paddingLeft: sizes.touch,
  },
  title: { flexShrink: 1 },
  button: { width: sizes.touch, height: sizes.touch, alignItems: 'center', justifyContent: 'center' },
});
