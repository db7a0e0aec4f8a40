import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Input } from '@/ui/fields/Input';
import { Suggestions } from '@/ui/fields/Suggestions';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import { SHORTEST_SEARCH, textOf, type useDeliveryForm } from './useDeliveryForm';

interface Props {
  delivery: ReturnType<typeof useDeliveryForm>;
}

/** The address, which the geocoder has to know. */
export function AddressFields({ delivery }: Props) {
  const { form, check, isChecking, suggestions } = delivery;
  const hasError = !check.isAddressValid && !isChecking;
  return (
    <>
      <View>
        <Input
          title={t('order.address')}
          value={form.address}
          onChange={delivery.typeAddress}
          onStart={delivery.focusAddress}
          onEnd={delivery.leaveAddress}
          hasError={hasError}
          loading={isChecking}
          autoCorrect={false}
          testID="input_edit_address"
        />
        {form.showAddressHints && form.address.length >= SHORTEST_SEARCH && (
          <Suggestions
            items={suggestions.map((found) => ({ title: textOf(found), text: found.secondary }))}
            onPress={(index) => delivery.pickSuggestion(suggestions[index])}
            testID="edit_suggestion"
          />
        )}
        {hasError && (
          <Text kind="d2" color={colors.error} style={styles.error}>
            {t('order.modal_edit_address_error')}
          </Text>
        )}
      </View>
      <Input
        title={t('order.address_details')}
        value={form.addressDetails}
        onChange={(addressDetails) => delivery.edit({ addressDetails })}
        testID="input_edit_details"
      />
    </>
  );
}

const styles = StyleSheet.create({
  error: { marginTop: spaces.xs },
});
