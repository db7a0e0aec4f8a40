import { useNavigation } from '@react-navigation/native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { listWanted } from '@/store/merch/listWanted';
import { tellUnsaved } from '@/store/merch/tellUnsaved';
import type { MerchFormItem, OrderForm } from '@/store/merch/types';
import { useLeaveGuard } from '@/ui/screens/useLeaveGuard';
import { colors } from '@/ui/theme/theme';

import { useOrderForm } from './useOrderForm';

interface Options {
  /** What the step asks for. It saves nothing that was left unfinished in another one. */
  fields: (keyof OrderForm)[];
  /** Whether the step knows all that it asks for. */
  isFilled: (form: OrderForm, items: MerchFormItem[]) => boolean;
  /** Leads on in a new order. */
  onNext: () => void;
  /** Runs in place of going back. */
  onBack?: () => void;
}

/**
 * A step of the merch form. In a new order its button leads to the next step. Where an order is changed, it saves what was
 * changed and goes back to the order; whoever goes back without it is asked first.
 */
export function useOrderStep({ fields, isFilled, onNext, onBack }: Options) {
  const { id, isEdit = false } = useRouteParams<'MerchItemsList'>();
  const { goBack } = useAppNavigation();
  const order = useOrderForm({
    id: isEdit ? id : undefined,
    isOpen: useNavigation().isFocused,
    onEnd: (ending) => (ending.status === 'done' ? pass(goBack) : tellUnsaved(ending)),
  });
  const { form, typed, isSaving, forget } = order;
  const own = Object.entries(typed).filter(([name]) => fields.includes(name as keyof OrderForm));
  const save = () => void order.save(undefined, Object.fromEntries(own) as typeof typed);
  // A new order may have been sent from another tab.
  const canGoOn = isFilled(form, order.items) && listWanted(form).length > 0;
  const hasLosses = isEdit && own.length > 0 && !isSaving;
  const pass = useLeaveGuard(!!onBack || hasLosses, {
    onLeave: onBack,
    onSave: canGoOn ? save : undefined,
    onDrop: forget,
  });
  return {
    ...order,
    isEdit,
    /** For the button: a title of the step's own stands in its place in a new order. */
    end: {
      title: t(isEdit ? 'common.save' : 'common.next'),
      loading: isSaving,
      disabled: !canGoOn,
      disabledColor: colors.disabledGround,
      onPress: isEdit ? save : onNext,
    },
  };
}
