import { emit } from './events';
import { getTree, setTree } from './store';
import { allStacks, type NavigationTree, topOf } from './tree';

/** Sets the tree, and announces each screen that was covered and now is on top of its stack. */
export function moveTo(tree: NavigationTree): void {
  const covered = allStacks(getTree()).flatMap(({ children }) => children.slice(0, -1).map(({ key }) => key));
  setTree(tree);
  for (const top of allStacks(tree).map(topOf)) {
    if (top && covered.includes(top.key)) emit('command', { name: 'popTo', componentId: top.id });
  }
}
