import { PhoneEntryView } from '@/app/session/PhoneEntryView';
import * as sessionActions from '@/store/auth/sessionActions';
import { useRouteParams } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/store/hooks';

/** Logs in with a phone number. */
export function PhoneScreen() {
  const dispatch = useAppDispatch();
  const { phone: known } = useRouteParams<'Phone'>();
  return (
    <PhoneEntryView
      type="auth"
      known={known}
      onSubmit={(phone, useWA) => dispatch(sessionActions.request(phone, useWA))}
    />
  );
}
