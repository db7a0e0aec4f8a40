import { formWithPhoto, type PickedPhoto } from '@/core/request/formWithPhoto';
import type { Outcome } from '@/core/store/types';
import { accountRemoval, profile } from '@/store/userNew/userRequests';
import type { AppThunk } from '@/store/types';

interface Profile {
  name: string;
  photo?: PickedPhoto;
}

/** Sends nothing without a name. */
export const profileUpdate =
  ({ name, photo }: Profile): AppThunk<Promise<Outcome<{ name?: string; photo?: string }> | undefined>> =>
  async (dispatch) =>
    name
      ? dispatch(profile({ endpoint: 'manager/update/', data: formWithPhoto({ name }, photo) }))
      : undefined;

/** Asks for the removal of the account; the answer is a notice to show. */
export const fetchUserRemove = () => accountRemoval({ endpoint: 'manager/deleteAccount/' });
