/**
 * Of all tabs only one at a time does the work of a name. The next one has its turn when it is done, and also when the
 * tab that did it is closed; one that isn't patient leaves it at that. A page that came over an open connection has no
 * such turns.
 */
export const alone = async <T>(
  name: string,
  work: () => Promise<T>,
  { isPatient = true } = {},
): Promise<T | undefined> =>
  navigator.locks
    ? await navigator.locks.request(name, { ifAvailable: !isPatient }, (lock) => (lock ? work() : undefined))
    : work();
