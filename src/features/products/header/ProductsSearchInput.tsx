import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { device } from '@/platform/device';
import { TextLink } from '@/ui/buttons/TextLink';
import { Input } from '@/ui/fields/Input';
import type { InputHandle } from '@/ui/fields/Input/BaseInput';
import { isKeyboardReallyShown } from '@/ui/screens/keyboardQuirk';
import { colors, rem, spaces } from '@/ui/theme/theme';

interface Props {
  value: string;
  onChange: (text: string) => void;
  /** The field is left, with its text or without. */
  onEnd: () => void;
}

/** Stands over the list while somebody searches. */
export function ProductsSearchInput({ value, onChange, onEnd }: Props) {
  const input = useRef<InputHandle>(null);
  const [isFocused, setFocused] = useState(false);

  // Android closes its keyboard and leaves the field as if one typed on.
  useEffect(() => {
    if (!isFocused || device.platform !== 'android') return undefined;
    const blur = () => input.current?.blurInput();
    const subscriptions = [
      Keyboard.addListener('keyboardDidHide', blur),
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
        if (!isKeyboardReallyShown(endCoordinates.height)) blur();
      }),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [isFocused]);

  const end = () => {
    setFocused(false);
    onEnd();
  };
  const cancel = () => {
    onChange('');
    // Without the focus the field has nothing to leave.
    if (input.current?.isFocused()) input.current.blurInput();
    else onEnd();
  };

  return (
    <View style={styles.bar}>
      <Input.Search
        ref={input}
        autoFocus
        placeholder={t('product_in_list.search')}
        value={value}
        onChange={onChange}
        onStart={() => setFocused(true)}
        onEnd={end}
        layout={styles.field}
        testID="input_products_search"
      />
      <TextLink onPress={cancel} testID="btn_products_search_cancel">
        {t('common.canceled')}
      </TextLink>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: rem(4),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    paddingHorizontal: spaces.m,
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  field: { flex: 1 },
});
