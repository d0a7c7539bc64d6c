/*
 * Holds the current navigation tree and tells views and listeners when it is replaced. `setTree`
 * stores the new tree first, then calls the subscribers, then emits events, so whoever is told
 * already reads the new state.
 */
import { useSyncExternalStore } from 'react';
import { emit } from './events';
import { allStacks, type NavigationTree } from './tree';

let tree: NavigationTree = { tabs: [], selectedTab: 0, modals: [], overlays: [] };
const subscribers = new Set<() => void>();

/**
 * Holds keys only, so new options, props or overlays leave it equal, while going from screens [a,
 * b] back to [a] changes it.
 */
const shapeOf = (current: NavigationTree) =>
  JSON.stringify([
    current.selectedTab,
    allStacks(current).map((stack) => stack.children.map(({ key }) => key)),
  ]);

export const getTree = (): NavigationTree => tree;

export function setTree(next: NavigationTree): void {
  const previous = tree;
  tree = next;
  for (const subscriber of [...subscribers]) subscriber();

  if (shapeOf(previous) !== shapeOf(next)) emit('layoutChanged', undefined);
  // The event is built from the previous tree, as the next one no longer has the modal.
  for (const { key, children } of previous.modals) {
    const [first] = children;
    if (first && !next.modals.some((modal) => modal.key === key)) {
      emit('modalDismissed', { componentId: first.id, componentName: first.name });
    }
  }
}

function subscribe(subscriber: () => void): () => void {
  subscribers.add(subscriber);
  return () => subscribers.delete(subscriber);
}

/** `select` must give a primitive or a part of the tree, never a new object. */
export function useTree<T>(select: (current: NavigationTree) => T): T {
  // React compares the selected values by identity, so a changed part must be a new object for its
  // readers to be drawn again.
  return useSyncExternalStore(subscribe, () => select(tree));
}
