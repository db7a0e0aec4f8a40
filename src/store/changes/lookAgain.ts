import { serverReturn } from '@/core/request/serverReturn';
import { createListeners } from '@/platform/createListeners';

const looks = createListeners();

/** The user doesn't want to wait for the next look at what became of a change. */
export const lookAgain = () => looks.tell();

/** Waits for the next look, which comes at once when the user asks for it or the server can be reached again. */
export const awaitLook = (time: number) =>
  new Promise<void>((resolve) => {
    const go = () => {
      clearTimeout(timer);
      stops.forEach((stop) => stop());
      resolve();
    };
    const timer = setTimeout(go, time);
    const stops = [serverReturn, looks].map(({ subscribe }) => subscribe(go));
  });
