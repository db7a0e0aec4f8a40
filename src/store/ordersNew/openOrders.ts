const open: number[] = [];

/** The orders on screen, by their ids. */
export const openOrders = {
  has: (id: number) => open.includes(id),
  /** Lasts until the returned function is called. */
  add(id: number) {
    open.push(id);
    return () => void open.splice(open.indexOf(id), 1);
  },
};
