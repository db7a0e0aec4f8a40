let untold: (() => void) | undefined;

/** A press whose request was lost while the app covered itself: the user is told once they can see the app again. */
export const missedPress = {
  note(tell: () => void) {
    untold = tell;
  },
  tell() {
    const tell = untold;
    untold = undefined;
    tell?.();
  },
};
