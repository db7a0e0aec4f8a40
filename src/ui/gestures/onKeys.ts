import { Platform } from 'react-native';

interface KeyEvent {
  key: string;
  preventDefault: () => void;
  stopPropagation: () => void;
}

/**
 * What the keys of a keyboard do while a control has the focus, as its properties. Only a browser reports them; on a
 * phone a screen reader's own gestures take their place.
 */
export const onKeys = (actions: Record<string, (() => void) | undefined>): object =>
  Platform.OS === 'web'
    ? {
        onKeyDown(event: KeyEvent) {
          const act = actions[event.key];
          if (!act) return;
          event.preventDefault();
          // What the control stands in, a row for instance, has keys of its own.
          event.stopPropagation();
          act();
        },
      }
    : {};
