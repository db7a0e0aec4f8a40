interface Fiber {
  flags: number;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
  type: unknown;
  memoizedProps: { testID?: string } | null;
}

const PERFORMED_WORK = 1;
const redrawn = new Set<string>();

function visit(start: Fiber | null, row?: string) {
  for (let fiber = start; fiber; fiber = fiber.sibling) {
    const id = fiber.memoizedProps?.testID;
    const inside = row ?? (id?.startsWith('order_row_') ? id : undefined);
    const isComponent = fiber.type !== null && typeof fiber.type !== 'string';
    if (inside && isComponent && fiber.alternate && fiber.flags & PERFORMED_WORK) redrawn.add(inside);
    // A component whose child is the very same was passed over, with all below it.
    if (fiber.child !== fiber.alternate?.child) visit(fiber.child, inside);
  }
}

// React reports to its developer tools, also in production, when they are there before it starts.
Object.assign(globalThis, {
  __REACT_DEVTOOLS_GLOBAL_HOOK__: {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_renderer: number, root: { current: Fiber }) => visit(root.current),
    onCommitFiberUnmount() {},
    onPostCommitFiberRoot() {},
  },
});

/** The rows since the last call in which a component that was there before was drawn again. */
export function takeRedrawnRows(): string[] {
  const rows = [...redrawn];
  redrawn.clear();
  return rows;
}
