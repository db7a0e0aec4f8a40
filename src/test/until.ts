/** Waits for what goes on after an action has resolved, and fails when it never comes true. */
export async function until(isTrue: () => unknown) {
  const end = Date.now() + 8000;
  while (!(await isTrue())) {
    if (Date.now() > end) throw new Error(`Never came true: ${isTrue}`);
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
}
