import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getGroupAndTypeNames } from '@/store/products/selectors';
import { colors } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { settleStock } from '../fields/measures/stockQuestion';
import { ProductPhotoLimitPullUp } from '../media/ProductPhotoLimitPullUp';
import { ProductHeader } from '../ProductHeader';
import { dropOutdated, keepWork } from '../save/keepWork';
import { SavingProgress } from '../save/SavingProgress';
import { isNewProduct } from '../save/saveProduct';
import { useSaving } from '../save/useSaving';
import { findBlocks } from './findBlocks';
import { FormBlocks, type FormBlocksHandle } from './FormBlocks';
import { useFormSubject } from './FormSubject';
import { HelpSheets } from './HelpSheets';
import { openForm } from './openForm';
import { useFollowedWork } from './useFollowedWork';
import { useFormLeaving } from './useFormLeaving';
import { FormStateContext } from './useFormState';
import { useTooLargePhotos } from './useTooLargePhotos';

/** The form with all that belongs to it: the way to save it, to leave it and to come back. */
export function ProductFormBody({ isDirty }: { isDirty: boolean }) {
  const subject = useFormSubject();
  const { groups, fields, editMode, isAddOn, initialFormData } = subject;
  const { navigate } = useAppNavigation();
  const { show } = usePullUp();
  const names = useAppSelector((state) =>
    getGroupAndTypeNames(state, initialFormData.group, initialFormData.type),
  );

  const [blocks] = useState(() => findBlocks(groups, fields));
  const dispatch = useAppDispatch();
  const [form] = useState(() =>
    openForm(subject, blocks, isDirty, (key, value) => dispatch(keepWork(subject, { [key]: value }))),
  );
  // Photos and another kind of product have come from the screens before.
  useEffect(() => {
    const { images, video } = form.getValues();
    dispatch(dropOutdated(subject));
    if (isDirty) dispatch(keepWork(subject, { images, video }));
  }, [dispatch, form, subject, isDirty]);
  const { step, share, save } = useSaving(form, subject);
  const { tooLarge, areAll } = useTooLargePhotos(form);
  const goToProductsList = () => navigate('ProductsList');

  const shown = useRef<FormBlocksHandle>(null);
  const submit = () => {
    if (form.checkAll()) {
      void save();
      return;
    }
    dialogs.alert(t('product.req_fields_empty'), t('product.req_fields_empty_desc'));
    shown.current?.showFault();
  };
  const send = () =>
    settleStock(form, () => (tooLarge.length > 0 ? show(PullUp.UID.PRODUCT_FORM_PHOTO_LIMIT) : submit()));
  useFormLeaving({ step, onSave: send, onSaved: goToProductsList });
  useFollowedWork({ form, isNew: isNewProduct(subject), work: subject.work, step, onGone: goToProductsList });

  return (
    <FormStateContext value={form}>
      <View style={[styles.page, step !== 'editing' && styles.hidden]}>
        <ProductHeader
          title={t('product_fields.headerTitle')}
          groupName={isAddOn ? t('product.additional') : names.group}
          typeName={isAddOn ? '' : names.type}
        />
        <FormBlocks
          ref={shown}
          form={form}
          blocks={blocks}
          submitTitle={t(editMode ? 'common.save' : 'common.create')}
          isHeldUp={areAll}
          onSubmit={send}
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
      <HelpSheets fields={fields} />
      <ProductPhotoLimitPullUp photos={tooLarge} onSave={submit} />
    </FormStateContext>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  hidden: { display: 'none' },
});
