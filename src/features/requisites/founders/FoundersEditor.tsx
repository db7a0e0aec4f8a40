import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { FounderRecord } from '@/store/financeNew/types';
import { Button } from '@/ui/buttons/Button';
import { CheckRow } from '@/ui/fields/CheckRow';
import { spaces } from '@/ui/theme/theme';

import type { FieldProps } from '../fields/FieldProps';
import { FieldError } from '../fields/FieldText';
import type { RequisitesField } from '../tables/RequisitesTable';
import { listSentFounders } from '@/store/financeNew/prepareRequisites';
import { FounderCard } from './FounderCard';
import { withDirector } from './withDirector';

const isDirector = ({ isManagerFounder }: FounderRecord) => !!isManagerFounder;

const createFounder = (fields: readonly RequisitesField[]) =>
  Object.fromEntries(
    fields.map(({ name, dropdownVariants }) => [name, dropdownVariants?.[0].value ?? '']),
  ) as unknown as FounderRecord;

/** The founders of a Kazakh company. Its director is usually the first of them, and has told their data already. */
export function FoundersEditor({ item: { name, fields = [] }, form, isLocked }: FieldProps) {
  const { record } = form;
  const founders = (record[name] ?? []) as FounderRecord[];
  const error = form.errors[name];
  /** By the places in what was sent. They hold until a founder is changed. */
  const errors = (error && form.entryErrors?.[name]) || {};
  const hasDirector = founders.some(isDirector);
  const sentPlaces = listSentFounders(record).map(({ place }) => place);
  const change = (list: FounderRecord[]) => form.set(list, name);

  const open = useEffectEvent(() => {
    if (isLocked || hasDirector) return;
    const found = withDirector(founders, record);
    // The marketplace doesn't say which founder is the director. Where none is, the director isn't made one.
    if (found.length === Math.max(founders.length, 1)) form.take({ [name]: found });
  });
  useEffect(() => open(), []);

  return (
    <View style={styles.editor}>
      {!isLocked && (
        <CheckRow
          checked={hasDirector}
          title={t('requisites_kz.personal_data.manager_is_founder_checkbox')}
          onPress={() =>
            change(hasDirector ? founders.filter((one) => !isDirector(one)) : withDirector(founders, record))
          }
          testID="check_requisites_director"
        />
      )}
      {founders.map((founder, index) => {
        const title = `${t('requisites_kz.personal_data.subtitle_founder')} ${index + 1}`;
        const isSummary = !isLocked && isDirector(founder);
        return (
          <FounderCard
            // A founder is known by the place in the list.
            key={index}
            title={isSummary ? `${title} — ${t('requisites_kz.personal_data.subtitle_manager')}` : title}
            config={fields}
            fields={
              isSummary
                ? { ...founder, full_name: String(record.face ?? ''), iin: String(record.iin ?? '') }
                : founder
            }
            isSimple={isSummary}
            isReadOnly={isLocked}
            errors={errors[sentPlaces.indexOf(index)] ?? {}}
            onChange={(value, field) =>
              change(founders.map((one, place) => (place === index ? { ...one, [field]: value } : one)))
            }
            testID={`founder_${index + 1}`}
            onRemove={() => change(founders.filter((_, place) => place !== index))}
          />
        );
      })}
      <FieldError>{Object.keys(errors).length > 0 ? undefined : error}</FieldError>
      {!isLocked && (
        <Button
          kind="outlined"
          title={t('requisites_kz.personal_data.add_founder_btn')}
          onPress={() => change([...founders, createFounder(fields)])}
          testID="btn_requisites_founder"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ editor: { gap: spaces.m } });
