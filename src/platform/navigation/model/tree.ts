import type { ModalPresentationStyle, Options } from '@/platform/navigation/types';

export interface ComponentNode {
  /** Unique for the process, while an `id` may return after its screen has gone. */
  key: string;
  id: string;
  name: string;
  props: object;
  options: Options;
}

export interface StackNode {
  key: string;
  id: string;
  /** Inherited by every screen that is put on the stack. */
  options?: Options;
  children: ComponentNode[];
}

/** All that is shown. Commands change this tree; the views only draw it. */
export interface NavigationTree {
  root?: { key: string; id: string };
  tabs: StackNode[];
  selectedTab: number;
  modals: StackNode[];
  overlays: ComponentNode[];
}

export const allStacks = (tree: NavigationTree): StackNode[] => [...tree.tabs, ...tree.modals];

export const allComponents = (tree: NavigationTree): ComponentNode[] => [
  ...allStacks(tree).flatMap((stack) => stack.children),
  ...tree.overlays,
];

export const topOf = (stack: StackNode | undefined): ComponentNode | undefined => stack?.children.at(-1);

const answersTo = (stack: StackNode, id: string) =>
  stack.id === id || stack.children.some((child) => child.id === id);

/** The topmost stack that has this id or holds a screen with it. */
export const findStack = (stacks: StackNode[], id: string): StackNode | undefined =>
  stacks.filter((stack) => answersTo(stack, id)).at(-1);

export const presentationOf = (modal: StackNode): ModalPresentationStyle =>
  modal.children[0]?.options.modalPresentationStyle ?? 'fullScreen';

/** The stacks from the selected tab up to the topmost modal. */
export const layers = (tree: NavigationTree): StackNode[] => [
  ...tree.tabs.slice(tree.selectedTab, tree.selectedTab + 1),
  ...tree.modals,
];

/** Whether a screen counts as appeared: on top of its stack, with nothing but see-through modals above. */
export function isInView(tree: NavigationTree, key: string): boolean {
  if (tree.overlays.some((overlay) => overlay.key === key)) return true;
  const stacks = layers(tree);
  const index = stacks.findIndex((stack) => topOf(stack)?.key === key);
  return (
    index >= 0 && stacks.slice(index + 1).every((modal) => presentationOf(modal) === 'overCurrentContext')
  );
}

/** Gives the list itself when nothing in it changes, so that nobody who draws it is disturbed. */
function mapChanged<T>(items: T[], change: (item: T) => T): T[] {
  const changed = items.map(change);
  return changed.some((item, index) => item !== items[index]) ? changed : items;
}

/** Gives one stack new screens. A modal goes with its last screen. */
export function withChildren(
  tree: NavigationTree,
  target: StackNode,
  children: ComponentNode[],
): NavigationTree {
  const replace = (stack: StackNode) => (stack.key === target.key ? { ...stack, children } : stack);
  const modals = mapChanged(tree.modals, replace);
  return {
    ...tree,
    tabs: mapChanged(tree.tabs, replace),
    modals: modals === tree.modals ? modals : modals.filter((modal) => modal.children.length > 0),
  };
}

/** Changes the component with this id, or every component of the stack or root with it. */
export function withComponents(
  tree: NavigationTree,
  id: string,
  change: (node: ComponentNode) => ComponentNode,
): NavigationTree {
  const changeAll = (nodes: ComponentNode[], all: boolean) =>
    mapChanged(nodes, (node) => (all || node.id === id ? change(node) : node));
  const changeStack = (stack: StackNode, all: boolean) => {
    const children = changeAll(stack.children, all || stack.id === id);
    return children === stack.children ? stack : { ...stack, children };
  };
  return {
    ...tree,
    tabs: mapChanged(tree.tabs, (stack) => changeStack(stack, tree.root?.id === id)),
    modals: mapChanged(tree.modals, (stack) => changeStack(stack, false)),
    overlays: changeAll(tree.overlays, false),
  };
}

/** Whether a screen is on top of the selected tab's stack or of a modal's, whatever modals lie above. */
export const isUncovered = (tree: NavigationTree, key: string): boolean =>
  layers(tree).some((stack) => topOf(stack)?.key === key);
