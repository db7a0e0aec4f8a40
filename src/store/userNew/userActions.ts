import { formWithPhoto, type PickedPhoto } from '@/core/request/formWithPhoto';
import type { Outcome } from '@/core/store/types';
import { read } from '@/store/auth/sessionActions';
import { accountRemoval, profile } from '@/store/userNew/userRequests';
import type { AppThunk } from '@/store/types';
import { withNews } from '@/store/withNews';

interface Profile {
  name: string;
  photo?: PickedPhoto;
}

/** Sends nothing without a name. */
export const profileUpdate =
  ({ name, photo }: Profile): AppThunk<Promise<Outcome<{ name?: string; photo?: string }> | undefined>> =>
  async (dispatch) =>
    name
      ? dispatch(
          withNews(profile({ endpoint: 'manager/update/', data: formWithPhoto({ name }, photo) }), read()),
        )
      : undefined;

/** Asks for the removal of the account; the answer is a notice to show. */
export const fetchUserRemove = () => accountRemoval({ endpoint: 'manager/deleteAccount/' });
