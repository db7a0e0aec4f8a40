import type { PickedPhoto } from '@/core/request/formWithPhoto';
import * as sessionActions from '@/store/auth/sessionActions';
import { defineForm } from '@/store/unfinished/defineForm';
import { getUserName } from '@/store/userNew/selectors';
import * as userActions from '@/store/userNew/userActions';

interface Profile {
  name: string;
  /** Only one that was just picked. */
  photo?: PickedPhoto;
}

/** What customers see of whoever is signed in. */
export const profileForm = defineForm({
  name: 'profile',
  read: sessionActions.read,
  record: (state): Profile => ({ name: getUserName(state) }),
  send: userActions.profileUpdate,
});
