/**
 * Repeating and delayed work by name. Starting a name that runs replaces it; clearing a name stops whatever runs
 * under it. Every user has a name of its own.
 */
type Running = { stop: () => void };

const running = new Map<string, Running>();

function clear(name: string) {
  running.get(name)?.stop();
  running.delete(name);
}

export const timers = {
  startInterval(name: string, period: number, work: () => void) {
    clear(name);
    const id = setInterval(work, period);
    running.set(name, { stop: () => clearInterval(id) });
  },
  startTimeout(name: string, delay: number, work: () => void) {
    clear(name);
    const id = setTimeout(() => {
      running.delete(name);
      work();
    }, delay);
    running.set(name, { stop: () => clearTimeout(id) });
  },
  clear,
  exists: (name: string) => running.has(name),
};
