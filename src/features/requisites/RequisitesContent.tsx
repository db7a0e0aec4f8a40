import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { Button } from '@/ui/buttons/Button';
import { TextLink } from '@/ui/buttons/TextLink';
import { useReveal } from '@/ui/screens/useReveal';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';
import { useChange } from '@/ui/time/useChange';

import { findRefused } from './findRefused';
import { introductionOf } from './introductionOf';
import { RequisitesGroups } from './RequisitesGroups';
import type { RequisitesForm } from './useRequisitesForm';

interface Props {
  form: RequisitesForm;
  /** Stand between the introduction and the fields. */
  tabs?: ReactNode;
  /** In place of the fields. */
  otherTab?: ReactNode;
  canSave: boolean;
  onSave: () => void;
}

/** All that the form shows, from what it is for to the button that saves. */
export function RequisitesContent({ form, tabs, otherTab, canSave, onSave }: Props) {
  const { title, text, warning } = useAppSelector(introductionOf);
  const places = useRef<Record<string, View | null>>({});
  const reveal = useReveal();
  const show = (name: string) => reveal(places.current[name]);

  const showRefused = () => {
    const refused = findRefused(form.table, form.errors);
    if (refused) show(refused);
  };
  useChange(form.hasError, () => {
    if (form.hasError) showRefused();
  });

  return (
    // What was changed now wouldn't be saved, and be gone with the screen.
    <View aria-busy={form.isFetching} style={[styles.content, form.isFetching && styles.busy]}>
      <View style={styles.head}>
        <Text kind="h1" role="heading">
          {title}
        </Text>
        {!!text && <Text color={colors.quietText}>{text}</Text>}
        {tabs}
      </View>
      {otherTab ?? (
        <RequisitesGroups
          form={form}
          onPlace={(name, view) => {
            places.current[name] = view;
          }}
        />
      )}
      {warning && (
        <View style={styles.warning}>
          <FontAwesome name="exclamation-triangle" size={rem(1.1)} color={colors.orangeMild} />
          <Text kind="d2" style={styles.warningText}>
            {!!warning.title && (
              <Text kind="inherit" bold>
                {warning.title}
                {'\n'}
              </Text>
            )}
            {warning.text}
          </Text>
        </View>
      )}
      <View style={styles.head}>
        <Button
          title={t('common.save')}
          disabled={!canSave}
          disabledColor={colors.disabledGround}
          loading={form.isFetching}
          onPress={onSave}
          testID="btn_requisites_save"
        />
        {!otherTab && form.isTyped && <WhatIsLeft form={form} onShow={show} onShowRefused={showRefused} />}
      </View>
    </View>
  );
}

interface WhatIsLeftProps {
  form: RequisitesForm;
  onShow: (name: string) => void;
  onShowRefused: () => void;
}

/** Why the form can't be saved yet, and the way to the field. */
function WhatIsLeft({ form: { hasError, missing }, onShow, onShowRefused }: WhatIsLeftProps) {
  if (hasError) {
    return (
      <TextLink onPress={onShowRefused} testID="btn_requisites_refused">
        {t('reg.finance_fields_errors_desc')}
      </TextLink>
    );
  }
  if (!missing) return null;
  const { item, group } = missing;
  return (
    <TextLink onPress={() => onShow(item.name)} testID="btn_requisites_missing">
      {`${t('requisites_br.input.required_error')}: ${item.title ?? group.name}`}
    </TextLink>
  );
}

const styles = StyleSheet.create({
  content: { gap: spaces.xxl },
  busy: { pointerEvents: 'none' },
  head: { gap: spaces.s },
  warning: {
    flexDirection: 'row',
    gap: spaces.m,
    padding: spaces.m,
    borderRadius: radii.card,
    backgroundColor: colors.warningGround,
  },
  warningText: { flex: 1 },
});
