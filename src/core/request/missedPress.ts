import { tellFailure } from '@/core/request/tellFailure';

let isUntold = false;

/** A press whose request was lost while the app covered itself: the user is told once they can see the app again. */
export const missedPress = {
  note() {
    isUntold = true;
  },
  tell() {
    if (isUntold) tellFailure();
    isUntold = false;
  },
};
