import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { didSucceed } from '@/core/request/envelope';
import { isDeepEqual } from '@/core/store/isDeepEqual';
import { t } from '@/core/texts/i18n';
import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { orderCreateUpdate } from '@/store/merch/merchActions';
import { getMerchForm, isMerchFormFetching } from '@/store/merch/selectors';
import type { MerchForm } from '@/store/merch/types';
import { useRequest } from '@/store/useRequest';
import { useLeaveGuard } from '@/ui/screens/useLeaveGuard';
import { colors } from '@/ui/theme/theme';

import { tellUnsaved } from './tellUnsaved';

interface Options {
  /** The step knows all that it asks for. */
  isFilled: boolean;
  /** Leads on in a new order. */
  onNext: () => void;
  /** Runs in place of going back. */
  onBack?: () => void;
  /** Going back drops the form also in a new order. */
  isFirst?: boolean;
}

/**
 * How a step of the merch form ends. In a new order its button leads to the next step. Where an order is changed, it
 * saves the whole form and goes back to the order; whoever goes back without it is asked first.
 */
export function useStepEnd({ isFilled, onNext, onBack, isFirst }: Options) {
  const { id, isEdit = false } = useRouteParams<'MerchItemsList'>();
  const { goBack } = useAppNavigation();
  const navigation = useNavigation();
  const send = useRequest({ tell: tellUnsaved, isOpen: navigation.isFocused });
  const isSaving = useAppSelector(isMerchFormFetching);
  const form = useAppSelector(getMerchForm);
  const [opened] = useState(form);
  const hasLosses = isEdit ? hasChanged(form, opened) : !!isFirst && form.items.length > 0;

  const save = async () => {
    if (didSucceed(await send(orderCreateUpdate(id)))) pass(goBack);
  };
  const pass = useLeaveGuard(!!onBack || hasLosses, {
    onLeave: onBack,
    onSave: isEdit && isFilled ? () => void save() : undefined,
  });
  return {
    isEdit,
    /** For the button: a title of the step's own stands in its place in a new order. */
    end: {
      title: t(isEdit ? 'common.save' : 'common.next'),
      loading: isSaving,
      disabled: !isFilled,
      disabledColor: colors.disabledGround,
      onPress: isEdit ? () => void save() : onNext,
    },
  };
}

/** What the user has changed since the step opened. Choosing no office any more is the step's own doing. */
function hasChanged(form: MerchForm, opened: MerchForm): boolean {
  const { department_code: office, courier_reference: landmark } = form.deliveryDetails;
  const { deliveryDetails: before } = opened;
  return (
    landmark !== before.courier_reference ||
    (!!office && office !== before.department_code) ||
    !isDeepEqual({ ...form, deliveryDetails: before }, opened)
  );
}
