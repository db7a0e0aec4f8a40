/** A browser has no storage safer than its ordinary one: callers keep the value there. */
export const secureStorage = {
  isAvailable: false,
  getItem: async (_key: string): Promise<string | null> => null,
  setItem: async (_key: string, _value: string): Promise<void> => undefined,
  removeItem: async (_key: string): Promise<void> => undefined,
};
