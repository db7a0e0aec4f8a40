import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Touchable } from '@/ui/buttons/Touchable';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

interface Props {
  isLoading: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** Has the text beside it written. */
export function AiButton({ isLoading, disabled, onPress }: Props) {
  const color = disabled ? colors.disabledText : colors.greenText;
  return (
    <Touchable
      disabled={disabled || isLoading}
      feedback="fade"
      height={HEIGHT}
      onPress={onPress}
      style={[styles.button, disabled && styles.disabled]}
      testID="btn_ai_description"
    >
      {isLoading ? <DotsLoader /> : <FontAwesome name="magic" size={rem(0.9)} color={color} />}
      <Text kind="d2" bold color={color}>
        {t(`products.product_form.description.${isLoading ? 'generating_btn' : 'ai_btn'}`)}
      </Text>
    </Touchable>
  );
}

const HEIGHT = rem(1.9);

const styles = StyleSheet.create({
  button: {
    minHeight: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingHorizontal: spaces.m,
    borderRadius: HEIGHT / 2,
    backgroundColor: colors.chosenGround,
  },
  disabled: { backgroundColor: colors.ground },
});
