import { PhoneEntryView } from '@/app/session/PhoneEntryView';
import * as sessionActions from '@/store/auth/sessionActions';
import { useAppDispatch } from '@/store/hooks';

/** Logs in with a phone number. */
export function PhoneScreen() {
  const dispatch = useAppDispatch();
  return (
    <PhoneEntryView type="auth" onSubmit={(phone, useWA) => dispatch(sessionActions.request(phone, useWA))} />
  );
}
