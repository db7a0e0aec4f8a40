import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { FounderRecord } from '@/store/financeNew/types';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { DropdownSelect } from '@/ui/fields/DropdownSelect';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, sizes, spaces } from '@/ui/theme/theme';

import { FieldError } from '../fields/FieldText';
import { TypedField } from '../fields/TypedField';
import type { RequisitesField } from '../tables/RequisitesTable';

interface Props {
  title: string;
  /** What is asked about a founder. */
  config: readonly RequisitesField[];
  fields: FounderRecord;
  /** Only name and number: the rest stands elsewhere in the form. */
  isSimple: boolean;
  isReadOnly: boolean;
  errors: Record<string, string>;
  onChange: (value: string, name: string) => void;
  onRemove: () => void;
  testID: string;
}

/** One founder, folded or with all fields. */
export function FounderCard(props: Props) {
  const { title, config, fields, isSimple, isReadOnly, errors, onChange, onRemove, testID } = props;
  const [isUnfolded, setUnfolded] = useState(true);
  const isOpen = isUnfolded && !isSimple;
  const head = (
    <>
      <Text bold style={styles.title}>
        {title}
      </Text>
      {!isSimple && (
        <FontAwesome name={isOpen ? 'angle-up' : 'angle-down'} size={rem(1.3)} color={colors.black} />
      )}
    </>
  );
  return (
    <View style={styles.card} testID={testID}>
      {isSimple ? (
        <View style={styles.head}>{head}</View>
      ) : (
        <Touchable
          aria-expanded={isOpen}
          feedback="fade"
          onPress={() => setUnfolded(!isUnfolded)}
          style={styles.head}
        >
          {head}
        </Touchable>
      )}
      {isOpen ? (
        config.map((item) => {
          const value = String(fields[item.name as keyof FounderRecord] ?? '');
          const error = errors[item.name];
          if (!item.dropdownVariants) {
            return (
              <TypedField
                key={item.name}
                item={item}
                value={value}
                onChange={onChange}
                error={error}
                isLocked={isReadOnly}
              />
            );
          }
          return (
            <View key={item.name}>
              <DropdownSelect
                placeholder={item.title ?? ''}
                items={item.dropdownVariants}
                selected={value}
                onPress={(chosen) => onChange(chosen, item.name)}
                hasError={!!error}
                editable={!isReadOnly}
              />
              <FieldError>{error}</FieldError>
            </View>
          );
        })
      ) : (
        <View>
          <Line title={t('requisites_kz.personal_data.name_text')} value={fields.full_name} />
          <Line title={t('requisites_kz.personal_data.iin_text')} value={fields.iin} />
          {config
            .filter(({ name }) => errors[name])
            .map(({ name, title: field }) => (
              <FieldError key={name}>{`${field}: ${errors[name]}`}</FieldError>
            ))}
        </View>
      )}
      {isOpen && !isReadOnly && (
        <Button
          kind="text"
          look={{ text: colors.error }}
          icon={<FontAwesome name="trash-o" size={rem(1.1)} color={colors.error} />}
          title={t('requisites_kz.personal_data.delete_founder_btn')}
          onPress={onRemove}
        />
      )}
    </View>
  );
}

const Line = ({ title, value }: { title: string; value?: string }) => (
  <Text kind="d2" color={colors.quietText}>
    {title} <Text kind="inherit">{value || '–'}</Text>
  </Text>
);

const styles = StyleSheet.create({
  card: {
    gap: spaces.m,
    padding: spaces.m,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.card,
  },
  head: { minHeight: sizes.touch, flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  title: { flex: 1 },
});
