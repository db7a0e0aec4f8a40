import { createWatched } from '../createWatched';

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
}

let nextId = 1;
const queue = createWatched<readonly Dialog[]>([]);

export const dialogs = {
  /** Shows a dialog; several wait for each other. */
  alert(
    title?: string,
    message?: string,
    buttons: DialogButton[] = [],
    options?: { onDismiss?: () => void },
  ) {
    queue.set([...queue.get(), { id: nextId++, title, message, buttons, onDismiss: options?.onDismiss }]);
  },
  close(id: number) {
    queue.set(queue.get().filter((dialog) => dialog.id !== id));
  },
  getQueue: queue.get,
  subscribe: queue.subscribe,
};
