import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { t } from '@/core/texts/i18n';
import type { AppAction } from '@/core/store/types';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { ChoicePullUp } from '@/ui/pickers/ChoicePullUp';
import { usePullUp } from '@/ui/windows/PullUp';

interface Props {
  uid: string;
  picture: ReactNode;
  title: string;
  text: string;
  /** The system can still ask; otherwise only its settings help. */
  isRequestable: boolean;
  skip: () => AppAction;
  ask: (isRequestable: boolean) => AppThunk<Promise<void>>;
}

/** Explains a permission and asks for it. Several screens may hold the same one: only that in front draws it. */
export function PermissionPullUp({ isRequestable, skip, ask, ...sheet }: Props) {
  const dispatch = useAppDispatch();
  const { hide } = usePullUp();
  if (!useIsFocused()) return null;
  return (
    <ChoicePullUp
      {...sheet}
      onHide={() => dispatch(skip())}
      later={{
        title: t('permission_modals.btn_later'),
        onPress: () => hide(sheet.uid).then(() => dispatch(skip())),
      }}
      ahead={{
        title: t(`permission_modals.${isRequestable ? 'btn_turn_on' : 'btn_settings'}`),
        onPress: () => hide(sheet.uid).then(() => dispatch(ask(isRequestable))),
      }}
    />
  );
}
