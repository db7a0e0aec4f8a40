/** A phone runs the app once: nobody else does the same work. */
export const alone = <T>(
  _name: string,
  work: () => Promise<T>,
  _options?: { isPatient?: boolean },
): Promise<T | undefined> => work();
