/** Between two pieces of work, in which the page takes a tap. */
const BREATH = 20;

const waiting: (() => void)[] = [];
let isOver = false;

function workOff() {
  const work = waiting.shift();
  if (waiting.length > 0) setTimeout(workOff, BREATH);
  work?.();
}

/** The way to the first screen that the user can work with. Whatever they don't wait for comes after it. */
export const appStart = {
  isOver: () => isOver,
  /** The first screen stands. */
  end() {
    if (isOver) return;
    isOver = true;
    setTimeout(workOff, BREATH);
  },
  /** Does the work after the start, at once if that is over. */
  after(work: () => void) {
    if (isOver && waiting.length === 0) work();
    else waiting.push(work);
  },
};
