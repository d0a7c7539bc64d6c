import { emit } from './events';
import { moveTo } from './moveTo';
import { getTree } from './store';
import { allStacks, withChildren } from './tree';

/** A press on a tab selects it; a press on the selected tab goes back to its first screen. */
export function pressTab(index: number): void {
  const tree = getTree();
  const stack = tree.tabs[index];
  if (!stack) return;
  moveTo(
    index === tree.selectedTab
      ? withChildren(tree, stack, stack.children.slice(0, 1))
      : { ...tree, selectedTab: index },
  );
  emit('bottomTabSelected', { selectedTabIndex: index, unselectedTabIndex: tree.selectedTab });
}

/** Takes out the screen or modal that the shopper swiped away or left with the system's back button. */
export function removeByGesture(key: string): void {
  const tree = getTree();
  for (const stack of allStacks(tree)) {
    const remaining = stack.key === key ? [] : stack.children.filter((child) => child.key !== key);
    if (remaining.length < stack.children.length) {
      moveTo(withChildren(tree, stack, remaining));
      return;
    }
  }
}

/** The system's back key closes the top screen, or the modal that has no other. A tab's first screen stays. */
export function pressBackKey(): void {
  const { modals, tabs, selectedTab } = getTree();
  const modal = modals.at(-1);
  const screens = (modal ?? tabs[selectedTab])?.children ?? [];
  const key = screens.length > 1 ? screens.at(-1)?.key : modal?.key;
  if (key) removeByGesture(key);
}
