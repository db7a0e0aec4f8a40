import { useRef, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import { useAppSelector } from '@/store/hooks';
import { getGroupAndTypeNames } from '@/store/products/selectors';
import type { ProductFieldGroup } from '@/store/products/types';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import type { ScrollHandle } from '@/ui/screens/KeyboardAwareScrollView';
import { colors, rem, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { fieldMap } from '../fields/fieldMap';
import { ProductHeader } from '../ProductHeader';
import { ProductPhotoLimitPullUp } from '../media/ProductPhotoLimitPullUp';
import { SavingProgress } from '../save/SavingProgress';
import { useSaving } from '../save/useSaving';
import { createFormState, type FormState } from './createFormState';
import { ExtendedSection } from './ExtendedSection';
import { FormBlockView } from './FormBlockView';
import { HelpSheets } from './HelpSheets';
import { useFormSubject, type FormSubject } from './FormSubject';
import { FormStateContext } from './useFormState';
import { toRules } from './toRules';
import { useFormLeaving } from './useFormLeaving';

function openForm({ fields, initialFormData, editMode }: FormSubject, isDirty: boolean) {
  const form = createFormState({ infos: fields, isDirty, rules: toRules(fields, initialFormData) });
  // What an older product lacks shows at once.
  if (editMode) form.checkAll();
  return form;
}

/** A block can be drawn when the form has its fields. */
const findBlock = ({ name }: ProductFieldGroup, { fields }: ReturnType<FormState['get']>) => {
  const block = fieldMap[name];
  return block?.keys.every((key) => fields[key]) ? block : undefined;
};

/** The blocks that the server names, and the way to save, to leave and to come back. */
export function ProductFormBody({ isDirty }: { isDirty: boolean }) {
  const subject = useFormSubject();
  const { groups, editMode, isAddOn, initialFormData } = subject;
  const { navigate } = useAppNavigation();
  const { show } = usePullUp();
  const names = useAppSelector((state) =>
    getGroupAndTypeNames(state, initialFormData.group, initialFormData.type),
  );

  const [form] = useState(() => openForm(subject, isDirty));
  const state = useSyncExternalStore(form.subscribe, form.get, form.get);
  const { step, share, save } = useSaving(form, subject);
  const goToProductsList = () => navigate('ProductsList');

  const scroll = useRef<ScrollHandle>(null);
  const places = useRef<Record<string, number>>({});
  const [isExtended, setExtended] = useState(false);

  /** Takes the user to the first block in which something is wrong. */
  const showFault = () => {
    const { fields } = form.get();
    const faulty = groups.find((group) =>
      findBlock(group, form.get())?.keys.some((key) => fields[key].hasError),
    );
    if (!faulty) return;
    if (faulty.type === 'extended') setExtended(true);
    // An opened section has its places a moment later.
    setTimeout(() => scroll.current?.scrollTo({ y: (places.current[faulty.name] ?? 0) - spaces.l }), 100);
  };
  const submit = () => {
    if (form.checkAll()) {
      void save();
      return;
    }
    dialogs.alert(t('product.req_fields_empty'), t('product.req_fields_empty_desc'));
    showFault();
  };
  useFormLeaving({ form, step, onSave: submit, onSaved: goToProductsList });

  const photos = (form.getValues().images as FormSubject['initialFormData']['images'] | undefined) ?? [];
  const tooLarge = photos.filter(({ hasSizeError }) => hasSizeError);
  const isSendable = photos.length === 0 || tooLarge.length < photos.length;

  const renderGroups = (type: ProductFieldGroup['type']) =>
    groups
      .filter((group) => group.type === type)
      .map((group) => {
        const block = findBlock(group, state);
        return (
          block && (
            <FormBlockView
              key={group.name}
              group={group}
              block={block}
              fields={state.fields}
              told={state.told}
              onLayout={({ nativeEvent }) => {
                places.current[group.name] = nativeEvent.layout.y;
              }}
            />
          )
        );
      });

  return (
    <FormStateContext value={form}>
      <View style={[styles.page, step !== 'editing' && styles.hidden]}>
        <ProductHeader
          title={t('product_fields.headerTitle')}
          groupName={isAddOn ? t('product.additional') : names.group}
          typeName={isAddOn ? '' : names.type}
        />
        <FormScreenLayout
          scrollRef={scroll}
          pushUp={rem(8)}
          isFilled={form.isReadyForSubmit() && isSendable}
          btnSubmitTitle={t(editMode ? 'common.save' : 'common.create')}
          onSubmit={tooLarge.length > 0 ? () => show(PullUp.UID.PRODUCT_FORM_PHOTO_LIMIT) : submit}
          submitTestID="btn_product_save"
          renderContent={() => (
            <>
              {renderGroups('base')}
              {groups.some(({ type }) => type === 'extended') && (
                <ExtendedSection isOpen={isExtended} onPress={() => setExtended(!isExtended)} />
              )}
              {isExtended && renderGroups('extended')}
            </>
          )}
        />
      </View>
      {step !== 'editing' && (
        <SavingProgress
          isSaved={step === 'saved'}
          isNew={!editMode}
          share={share}
          onLeave={goToProductsList}
        />
      )}
      <HelpSheets fields={subject.fields} />
      <ProductPhotoLimitPullUp photos={tooLarge} onSave={submit} />
    </FormStateContext>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  hidden: { display: 'none' },
});
