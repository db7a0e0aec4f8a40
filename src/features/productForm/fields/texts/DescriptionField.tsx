import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Input } from '@/ui/fields/Input';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import type { AiHelp } from '../AiHelp';
import type { FormField } from '../FormField';
import { AiButton } from './AiButton';

interface Props {
  title?: string;
  field: FormField<string>;
  /** Some texts can be written for the user. */
  ai?: AiHelp;
}

/** A longer text. */
export function DescriptionField({ title, field, ai }: Props) {
  const { value, setValue, hasError, info } = field;
  const compose = async () => {
    const text = await ai?.ask();
    if (text) setValue(text);
  };
  return (
    <View style={styles.block}>
      {!!title && (
        <View style={styles.head}>
          <Text bold role="heading" style={styles.title}>
            {title}
          </Text>
          {ai?.isOffered && (
            <AiButton isLoading={ai.isLoading} disabled={ai.countLeft <= 0} onPress={() => void compose()} />
          )}
        </View>
      )}
      <Input
        multiline
        autoGrow
        hideFocusedError
        title={info.placeholder}
        value={value}
        onChange={setValue}
        hasError={!!hasError}
        editable={!ai?.isLoading}
        layout={styles.area}
        testID={`input_${info.field}`}
      />
      {ai?.isOffered && (
        <Text kind="d2" color={colors.quietText}>
          {t('products.product_form.description.ai_description_text')}
          {'\n'}
          {ai.countLeft > 0
            ? `${t('products.product_for.description.ai_counter_text')} ${ai.countLeft}`
            : t('products.product_form.description.ai_limit_text')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: spaces.s },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spaces.s },
  title: { flexGrow: 1 },
  area: { minHeight: rem(8) },
});
