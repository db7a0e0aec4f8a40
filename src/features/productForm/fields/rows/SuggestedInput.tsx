import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Input } from '@/ui/fields/Input';
import type { InputProps } from '@/ui/fields/Input/BaseInput';
import { Suggestions } from '@/ui/fields/Suggestions';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

interface Props extends InputProps {
  /** What may be meant; listed while the field is in use. */
  suggestions: readonly string[];
  onPick: (index: number) => void;
  /** Explains the field, while nothing is suggested. */
  hint?: string;
}

/** A text field that knows what many type there. */
export function SuggestedInput(props: Props) {
  const { suggestions, onPick, hint, onStart, onEnd, onChange, ...input } = props;
  const [isOpen, setOpen] = useState(false);
  const isListed = isOpen && suggestions.length > 0;
  return (
    <View>
      <Input
        cleanSpecialSymbols
        hideFocusedError
        autoCorrect={false}
        {...input}
        onStart={() => {
          setOpen(true);
          onStart?.();
        }}
        onEnd={() => {
          setOpen(false);
          onEnd?.();
        }}
        onChange={(text) => {
          setOpen(true);
          onChange?.(text);
        }}
      />
      {isListed ? (
        <Suggestions
          items={suggestions.map((title) => ({ title }))}
          onPress={(index) => {
            setOpen(false);
            onPick(index);
          }}
        />
      ) : (
        !!hint && (
          <Text kind="d2" color={colors.quietText} style={styles.hint}>
            {hint}
          </Text>
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({ hint: { marginTop: spaces.s } });
