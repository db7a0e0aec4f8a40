import { NavigationService } from '@/core/navigation/NavigationService';
import { resetChats } from '@/store/chats/chatsClientActions';
import type { AppThunk } from '@/store/types';

/** Begins anew after another branch was chosen; also after a failure, when only the server knows where the session is. */
export const openBranch = (): AppThunk => (dispatch) => {
  dispatch(resetChats());
  NavigationService.navigate('NotMain');
};
