import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Input } from '@/ui/fields/Input';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, sizes, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

import { SHORTEST_SEARCH, textOf, type useDeliveryForm } from './useDeliveryForm';

interface Props {
  delivery: ReturnType<typeof useDeliveryForm>;
}

/** The address, which the geocoder has to know. */
export function AddressFields({ delivery }: Props) {
  const { form, check, isChecking } = delivery;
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
        <Suggestions delivery={delivery} hasError={hasError} />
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

function Suggestions({ delivery, hasError }: Props & { hasError: boolean }) {
  const { form, suggestions, pickSuggestion } = delivery;
  if (!form.showAddressHints || form.address.length < SHORTEST_SEARCH || !suggestions.length) return null;
  return (
    <View style={[styles.list, hasError && styles.failed]}>
      {suggestions.map((suggestion, index) => (
        <Touchable
          key={`${suggestion.geo_id}_${index}`}
          feedback="fade"
          onPress={() => pickSuggestion(suggestion)}
          style={[styles.row, index > 0 && styles.divided]}
          testID={`edit_suggestion_${index}`}
        >
          <MaterialIcons name="place" size={rem(1.3)} color={colors.green} />
          <View style={styles.texts}>
            <Text>{textOf(suggestion)}</Text>
            {!!suggestion.secondary && (
              <Text kind="d3" color={colors.quietText}>
                {suggestion.secondary}
              </Text>
            )}
          </View>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: {
    marginTop: spaces.xs,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.field,
    boxShadow: '0 4px 14px rgba(20, 60, 60, 0.12)',
  },
  failed: { borderColor: colors.error },
  row: {
    minHeight: sizes.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.s,
  },
  divided: { borderTopWidth: 1, borderColor: colors.line },
  texts: { flex: 1 },
  error: { marginTop: spaces.xs },
});
