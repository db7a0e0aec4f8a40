import { combineReducers } from '@/core/store/combineReducers';
import { createReducer, createSubmitReducer, on, onAsked, take } from '@/core/store/reducerToolkit';
import { ofShop } from '@/core/store/slice';
import { fixProtocolRelativeUrl } from '@/store/fixProtocolRelativeUrl';
import { KNOWN_USERS } from '@/store/sessionRequests';
import { mainData } from '@/store/shop/shopRequests';
import { accountRemoval, profile } from '@/store/userNew/userRequests';

interface RemoveNotice {
  title: string;
  desc: string;
}

interface Person {
  name?: string;
  photo?: string;
}

const NO_NOTICE: RemoveNotice = { title: '', desc: '' };

const readPhoto = ({ photo }: Person) => fixProtocolRelativeUrl(photo);
const readName = ({ name }: Person) => name ?? '';

/** The signed-in user as the shop sees them. */
const reducer = combineReducers({
  status: createSubmitReducer(profile),
  photo: createReducer<string>('', take(profile, readPhoto), take(KNOWN_USERS, readPhoto)),
  name: createReducer<string>('', take(profile, readName), take(KNOWN_USERS, readName)),
  currency: createReducer<string>(
    'RUB',
    take(KNOWN_USERS, ({ currency }) => currency),
    take(mainData, ({ currency }) => currency),
  ),
  canSkipStatuses: createReducer<boolean>(
    false,
    on(KNOWN_USERS, (_state, { canSkipStatuses }) => Number(canSkipStatuses) === 1),
  ),
  removeUser: createReducer<RemoveNotice>(
    NO_NOTICE,
    onAsked(accountRemoval, () => NO_NOTICE),
    on(accountRemoval, (state, { title, description }) =>
      title && description ? { title, desc: description } : state,
    ),
  ),
  removeUserStatus: createSubmitReducer(accountRemoval),
});

export const userNew = ofShop(reducer);
