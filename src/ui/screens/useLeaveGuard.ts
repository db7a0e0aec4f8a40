import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { useInWork } from '@/core/navigation/screensInWork';
import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';

import { askToLeave } from './askToLeave';

interface LeaveGuard {
  /** Sends what would be lost; the question offers it. */
  onSave?: () => void;
  /** The user gives up what is unsaved. */
  onDrop?: () => void;
  /** In place of the question. `leave` goes on with what the user has begun. */
  onLeave?: (leave: () => void) => void;
}

/** What the header's arrow, a back button and a swipe do. Whoever opens another route has decided already. */
const WAYS_BACK = ['GO_BACK', 'POP', 'POP_TO_TOP'];

const askToSave = (leave: () => void, onSave: () => void) =>
  dialogs.alert(t('settings_united.want_save'), t('settings_united.will_lose'), [
    { text: t('settings_united.dont_save'), onPress: leave },
    { text: t('common.save'), onPress: onSave },
  ]);

/**
 * Asks before the user leaves the screen with something unsaved, whichever way back they take: the header's arrow, the
 * phone's or the browser's back button, a swipe. Returns the way past it, for code that goes back once all is saved:
 * `pass(goBack)`.
 */
export function useLeaveGuard(hasUnsaved: boolean, { onSave, onDrop, onLeave }: LeaveGuard = {}) {
  const navigation = useNavigation();
  const isOpen = useRef(false);
  const pass = useCallback((go: () => void) => {
    isOpen.current = true;
    try {
      go();
    } finally {
      isOpen.current = false;
    }
  }, []);

  useInWork(hasUnsaved);
  usePreventRemove(hasUnsaved, ({ data: { action } }) => {
    const leave = () => pass(() => navigation.dispatch(action));
    // The app goes elsewhere by itself, to the login when a session has ended.
    const isSwept = !isOpen.current && !WAYS_BACK.includes(action.type);
    const giveUp = () => {
      onDrop?.();
      leave();
    };
    if (isOpen.current || isSwept) leave();
    else if (onLeave) onLeave(leave);
    else if (onSave) askToSave(giveUp, onSave);
    else askToLeave(giveUp);
  });
  return pass;
}
