import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { isDeepEqual } from '@/core/store/isDeepEqual';
import { t } from '@/core/texts/i18n';
import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { useSending } from '@/store/changes/useSending';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { createOrderBody } from '@/store/merch/createOrderBody';
import { orderChange } from '@/store/merch/orderChanges';
import { getMerchForm } from '@/store/merch/selectors';
import { tellUnsaved } from '@/store/merch/tellUnsaved';
import type { MerchForm } from '@/store/merch/types';
import { useLeaveGuard } from '@/ui/screens/useLeaveGuard';
import { colors } from '@/ui/theme/theme';

interface Options {
  /** The step knows all that it asks for. */
  isFilled: boolean;
  /** Leads on in a new order. */
  onNext: () => void;
  /** Runs in place of going back. */
  onBack?: () => void;
}

/**
 * How a step of the merch form ends. In a new order its button leads to the next step. Where an order is changed, it
 * saves the whole form and goes back to the order; whoever goes back without it is asked first.
 */
export function useStepEnd({ isFilled, onNext, onBack }: Options) {
  const { id, isEdit = false } = useRouteParams<'MerchItemsList'>();
  const { goBack } = useAppNavigation();
  const dispatch = useAppDispatch();
  const {
    isBusy: isSaving,
    isUnsure,
    send,
  } = useSending(orderChange, {
    about: id,
    isOpen: useNavigation().isFocused,
    onEnd: (ending) => (ending.status === 'done' ? pass(goBack) : tellUnsaved(ending)),
  });
  const form = useAppSelector(getMerchForm);
  const [opened] = useState(form);
  const hasLosses = isEdit && hasChanged(form, opened);

  const save = () => void send(dispatch((_dispatch, getState) => createOrderBody(getState(), id)));
  const pass = useLeaveGuard(!!onBack || hasLosses, {
    onLeave: onBack,
    onSave: isEdit && isFilled ? save : undefined,
  });
  return {
    isEdit,
    isUnsure,
    /** For the button: a title of the step's own stands in its place in a new order. */
    end: {
      title: t(isEdit ? 'common.save' : 'common.next'),
      loading: isSaving,
      disabled: !isFilled,
      disabledColor: colors.disabledGround,
      onPress: isEdit ? save : onNext,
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
