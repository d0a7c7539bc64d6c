import type { Phone } from '@/e2e/phones/Phone';

/** The little that is read of React's tree. */
interface Fiber {
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
  flags: number;
  type: unknown;
}

const PERFORMED_WORK = 1;

const nameOf = ({ type }: Fiber): string => {
  const { displayName, name, render } = Object(type);
  return displayName || name || render?.name || '';
};

/** Tells the name of each component whenever React draws it, until the function that it gives is called. */
export function watchDrawings({ reactTools }: Phone, onDrawn: (name: string) => void) {
  const { onCommitFiberRoot } = reactTools;

  function visit(fiber: Fiber) {
    if (fiber.flags & PERFORMED_WORK) onDrawn(nameOf(fiber));
    if (fiber.child === fiber.alternate?.child) return;
    for (let child = fiber.child; child; child = child.sibling) visit(child);
  }

  reactTools.onCommitFiberRoot = (_renderer: number, root: { current: Fiber }) => visit(root.current);
  return () => {
    reactTools.onCommitFiberRoot = onCommitFiberRoot;
  };
}
