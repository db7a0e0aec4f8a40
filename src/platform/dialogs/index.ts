import { createWatched } from '../createWatched';
import { shownScreen } from '../shownScreen';

/**
 * Dialogs asked for from anywhere. The system's own alert shows nothing in a browser, so one layer of the app
 * (the dialog layer of the kit) draws them on every platform.
 */
export interface DialogButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface Dialog {
  id: number;
  title?: string;
  message?: string;
  /** None stands for a single one that only closes it. */
  buttons: DialogButton[];
  /** A press beside the dialog closes it and calls this. */
  onDismiss?: () => void;
  /** The screen that a question is about. */
  screen?: string;
}

interface Options {
  onDismiss?: () => void;
  /** The question isn't about the screen on which it is asked. */
  isLasting?: boolean;
}

let nextId = 1;
const queue = createWatched<readonly Dialog[]>([]);

export const dialogs = {
  /**
   * Shows a dialog; several wait for each other. A question, which leaves a choice, goes with its screen: on the next
   * one its answer would be about something else.
   */
  alert(
    title?: string,
    message?: string,
    buttons: DialogButton[] = [],
    { onDismiss, isLasting }: Options = {},
  ) {
    const screen = buttons.length > 1 && !isLasting ? shownScreen.get() : undefined;
    queue.set([...queue.get(), { id: nextId++, title, message, buttons, onDismiss, screen }]);
  },
  close(id: number) {
    queue.set(queue.get().filter((dialog) => dialog.id !== id));
  },
  getQueue: queue.get,
  subscribe: queue.subscribe,
};

shownScreen.subscribe(() => {
  const left = queue.get().filter(({ screen }) => screen && screen !== shownScreen.get());
  for (const { id, onDismiss } of left) {
    dialogs.close(id);
    onDismiss?.();
  }
});
