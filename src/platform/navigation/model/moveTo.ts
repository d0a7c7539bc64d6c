import { keyboard } from '@/platform/keyboard/keyboard';
import { emit } from './events';
import { getTree, setTree } from './store';
import { allStacks, layers, type NavigationTree, topOf } from './tree';

const frontOf = (tree: NavigationTree) => topOf(layers(tree).at(-1))?.key;

/** Sets the tree, and announces each screen that was covered and now is on top of its stack. */
export function moveTo(tree: NavigationTree): void {
  const covered = allStacks(getTree()).flatMap(({ children }) => children.slice(0, -1).map(({ key }) => key));
  // It would stand over the next screen, and type into the one below.
  if (frontOf(tree) !== frontOf(getTree())) keyboard.dismiss();
  setTree(tree);
  for (const top of allStacks(tree).map(topOf)) {
    if (top && covered.includes(top.key)) emit('command', { name: 'popTo', componentId: top.id });
  }
}
