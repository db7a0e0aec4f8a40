import { USER_ASK_REMOVE, USER_PROFILE_UPDATE } from '@/core/store/actionTypes';
import { formWithPhoto, type PickedPhoto } from '@/core/request/formWithPhoto';
import type { Outcome, RequestAction } from '@/core/store/types';
import type { AppThunk } from '@/store/types';

interface Profile {
  name: string;
  photo?: string;
}

/** Sends nothing without a name. */
export const profileUpdate =
  ({
    name,
    photo,
  }: {
    name: string;
    photo?: PickedPhoto;
  }): AppThunk<Promise<Outcome<Profile> | undefined> | undefined> =>
  (dispatch) => {
    if (!name) return undefined;
    const request: RequestAction<Profile> = {
      type: USER_PROFILE_UPDATE,
      payload: { endpoint: 'manager/update/', data: formWithPhoto({ name }, photo) },
    };
    return dispatch(request);
  };

/** Asks for the removal of the account; the answer is a notice to show. */
export const fetchUserRemove = (): RequestAction<{ title: string; description: string }> => ({
  type: USER_ASK_REMOVE,
  payload: { endpoint: 'manager/deleteAccount/' },
});
