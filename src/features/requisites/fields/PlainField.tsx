import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { isRussiaCountry } from '@/store/shop/countrySelectors';
import { Suggestions } from '@/ui/fields/Suggestions';

import { SELF_EMPLOYED } from '../SELF_EMPLOYED';
import type { FieldProps } from './FieldProps';
import { TypedField } from './TypedField';

const CONFIRMED = '10';
const MOST_SHOWN = 3;

/** A field without a widget of its own. The names and tax numbers that registers know are suggested. */
export function PlainField({ item, form, isLocked }: FieldProps) {
  const { record, errors, suggestions } = form;
  const { name } = item;
  const isRussian = useAppSelector(isRussiaCountry);
  const isConfirmed =
    name === 'inn' &&
    isRussian &&
    form.businessForm === SELF_EMPLOYED &&
    String(record.self_employed_status) === CONFIRMED;

  const hasSuggestions = !item.disabled && suggestions.mode === name;
  const found = hasSuggestions
    ? suggestions.items.slice(0, name === 'inn' ? 1 : MOST_SHOWN).filter(({ value, inn }) => value && inn)
    : [];
  return (
    <>
      <TypedField
        item={isConfirmed ? confirmed(item) : item}
        value={String(record[name] ?? '')}
        onChange={form.set}
        error={errors[name]}
        isLocked={isLocked}
      />
      <Suggestions
        testID="requisites_suggestion"
        items={found.map(({ value, inn }) => ({ title: `${value}, ${inn}` }))}
        onPress={(index) => form.applySuggestion(suggestions.items.indexOf(found[index]))}
      />
    </>
  );
}

const confirmed = (item: FieldProps['item']) => ({ ...item, subHint: t('reg.field_inn_self_status_10') });
