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
  buttons: DialogButton[];
  /** A press beside the dialog closes it and calls this. */
  onDismiss?: () => void;
}

let nextId = 1;
let queue: Dialog[] = [];
const listeners = new Set<() => void>();

function change(next: Dialog[]) {
  queue = next;
  listeners.forEach((listener) => listener());
}

export const dialogs = {
  /** Shows a dialog; several wait for each other. Without buttons it gets a plain "OK". */
  alert(title?: string, message?: string, buttons?: DialogButton[], options?: { onDismiss?: () => void }) {
    const list = buttons?.length ? buttons : [{ text: 'OK' }];
    change([...queue, { id: nextId++, title, message, buttons: list, onDismiss: options?.onDismiss }]);
  },
  close(id: number) {
    change(queue.filter((dialog) => dialog.id !== id));
  },
  getQueue: (): readonly Dialog[] => queue,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
