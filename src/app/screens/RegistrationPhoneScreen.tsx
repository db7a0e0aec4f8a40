import { PhoneEntryView } from '@/app/session/PhoneEntryView';
import { useAppDispatch } from '@/store/hooks';
import * as registrationActions from '@/store/registration/registrationActions';

/** Registers a shop with a phone number. */
export function RegistrationPhoneScreen() {
  const dispatch = useAppDispatch();
  return (
    <PhoneEntryView
      type="reg"
      onSubmit={(phone, useWA) => dispatch(registrationActions.request(phone, useWA))}
    />
  );
}
