import { uniqueId } from '@/platform/utils/uniqueId';
import { getNavigationConstants } from './constants';
import { addListener, emit } from './model/events';
import { moveTo } from './model/moveTo';
import { createComponentNode, createStackNode, setDefaultOptions } from './model/nodes';
import { combineOptions } from './model/options';
import { registerComponent, resolveComponent } from './model/registry';
import { getTree } from './model/store';
import {
  allComponents,
  allStacks,
  type ComponentNode,
  findStack,
  isInView,
  layers,
  type NavigationTree,
  type StackNode,
  topOf,
  withChildren,
  withComponents,
} from './model/tree';
import type { CommandName, ComponentLayout, Options, RootLayout, StackLayout } from './types';

function run(
  name: CommandName,
  componentId: string | undefined,
  change: (tree: NavigationTree) => NavigationTree,
) {
  moveTo(change(getTree()));
  emit('command', { name, componentId });
}

function changeStack(name: CommandName, componentId: string, change: (stack: StackNode) => ComponentNode[]) {
  run(name, componentId, (tree) => {
    const stack = findStack(allStacks(tree), componentId);
    if (!stack) throw new Error(`No stack holds "${componentId}"`);
    return withChildren(tree, stack, change(stack));
  });
}

/**
 * Commands and events by component id. A command takes effect at once; its promise rejects when it
 * names a component that is not registered or not shown.
 */
export const Navigation = {
  registerComponent,
  setDefaultOptions,
  /** Listens to one kind of event until the returned function is called. */
  addListener,
  constants: getNavigationConstants,

  /** Loads a component's code ahead of showing it. */
  async preload(name: string): Promise<void> {
    await resolveComponent(name);
  },

  /** Builds the tabs anew and closes every modal. Overlays stay. */
  async setRoot({ root: { bottomTabs } }: RootLayout): Promise<void> {
    const key = uniqueId('root-');
    run('setRoot', undefined, ({ overlays }) => ({
      root: { key, id: bottomTabs.id ?? key },
      tabs: bottomTabs.children.map((stack) => createStackNode(stack, bottomTabs.options)),
      selectedTab: 0,
      modals: [],
      overlays,
    }));
  },

  async selectTab(index: number): Promise<void> {
    run('selectTab', undefined, (tree) => {
      if (!tree.tabs[index]) throw new Error(`There is no tab ${index}`);
      return { ...tree, selectedTab: index };
    });
  },

  /** Puts a screen on top of the stack that holds `componentId`. */
  async push(componentId: string, layout: ComponentLayout): Promise<void> {
    changeStack('push', componentId, ({ children, options }) => [
      ...children,
      createComponentNode(layout, options),
    ]);
  },

  /** Puts a screen right over that one, be it hidden or covered itself. */
  async pushOver(componentId: string, layout: ComponentLayout): Promise<void> {
    changeStack('push', componentId, ({ children, options }) =>
      children.flatMap((child) =>
        child.id === componentId ? [child, createComponentNode(layout, options)] : child,
      ),
    );
  },

  /** Closes that screen (given a stack's id, its top screen). The first screen of a stack stays. */
  async pop(componentId: string): Promise<void> {
    changeStack('pop', componentId, ({ children }) => {
      const target = children.filter(({ id }) => id === componentId).at(-1) ?? children.at(-1);
      return children.filter((child, index) => index === 0 || child !== target);
    });
  },

  /** Closes the screen or modal with this key, wherever it lies. Does nothing once it has gone. */
  async close(key: string): Promise<void> {
    const tree = getTree();
    const stack = allStacks(tree).find(({ children }) => children.some((child) => child.key === key));
    const isTabRoot = stack?.children[0]?.key === key && !tree.modals.includes(stack);
    if (!stack || isTabRoot) return;
    run('pop', key, () =>
      withChildren(
        tree,
        stack,
        stack.children.filter((child) => child.key !== key),
      ),
    );
  },

  async popToRoot(componentId: string): Promise<void> {
    changeStack('popToRoot', componentId, ({ children }) => children.slice(0, 1));
  },

  /** Closes the screens above that one (given a stack's id, above its first). */
  async popTo(componentId: string): Promise<void> {
    changeStack('pop', componentId, ({ children }) =>
      children.slice(0, Math.max(children.map(({ id }) => id).lastIndexOf(componentId), 0) + 1),
    );
  },

  async setStackRoot(componentId: string, layout: ComponentLayout): Promise<void> {
    changeStack('setStackRoot', componentId, ({ children, options }) => [
      // The tab's item is read from the stack's first screen, so the new one takes it over.
      createComponentNode(layout, combineOptions(options, { bottomTab: children[0]?.options.bottomTab })),
    ]);
  },

  /** Shows a modal, with a stack of its own, above the tabs and every other modal. Rejects when it is there already. */
  async showModal(layout: StackLayout | ComponentLayout): Promise<void> {
    const stack = 'stack' in layout ? layout : { stack: { children: [layout] } };
    run('showModal', undefined, (tree) => {
      const modal = createStackNode(stack);
      // Both presses of a double one can have waited for the modal's code, which `doubleTapGuard` lets through.
      const name = modal.children[0]?.name;
      if (tree.modals.at(-1)?.children[0]?.name === name)
        throw new Error(`The modal "${name}" is open already`);
      return { ...tree, modals: [...tree.modals, modal] };
    });
  },

  /** Closes the modal that holds `componentId`, wherever it lies among the modals. */
  async dismissModal(componentId: string): Promise<void> {
    run('dismissModal', componentId, (tree) => {
      const modal = findStack(tree.modals, componentId);
      if (!modal) throw new Error(`No modal holds "${componentId}"`);
      return withChildren(tree, modal, []);
    });
  },

  async dismissAllModals(): Promise<void> {
    run('dismissAllModals', undefined, (tree) => ({ ...tree, modals: [] }));
  },

  /** Whether a modal is open that must be finished, such as a payment. */
  mustBeFinished: (): boolean =>
    getTree().modals.some(({ children }) => children[0]?.options.modal?.mustBeFinished),

  /** Clears away what lies over the tabs, unless it must be finished. */
  async uncover(): Promise<void> {
    if (Navigation.mustBeFinished()) return;
    emit('uncover', undefined);
    if (getTree().modals.length > 0) await Navigation.dismissAllModals();
  },

  /** Draws a component above every screen and modal. */
  async showOverlay(layout: ComponentLayout): Promise<void> {
    run('showOverlay', undefined, (tree) => ({
      ...tree,
      overlays: [...tree.overlays, createComponentNode(layout)],
    }));
  },

  async dismissOverlay(componentId: string): Promise<void> {
    run('dismissOverlay', componentId, (tree) => {
      const overlays = tree.overlays.filter(({ id }) => id !== componentId);
      if (overlays.length === tree.overlays.length) throw new Error(`No overlay is "${componentId}"`);
      return { ...tree, overlays };
    });
  },

  async dismissAllOverlays(): Promise<void> {
    run('dismissAllOverlays', undefined, (tree) => ({ ...tree, overlays: [] }));
  },

  /** Changes the options of a component, or of all screens of a stack or the root. An unknown id changes nothing. */
  mergeOptions(componentId: string, options: Options): void {
    run('mergeOptions', componentId, (tree) =>
      withComponents(tree, componentId, (node) => ({
        ...node,
        options: combineOptions(node.options, options),
      })),
    );
  },

  /** Lays props over those a component was shown with. An unknown id changes nothing. */
  updateProps(componentId: string, props: object): void {
    run('updateProps', componentId, (tree) =>
      withComponents(tree, componentId, (node) => ({ ...node, props: { ...node.props, ...props } })),
    );
  },

  /** The component ids on each tab's stack, from the first screen up, and the selected tab's index. */
  getTabs(): { stacks: string[][]; selectedIndex: number } {
    const { tabs, selectedTab } = getTree();
    return { stacks: tabs.map(({ children }) => children.map(({ id }) => id)), selectedIndex: selectedTab };
  },

  /** The component id of the screen that the shopper has reached, whatever lies over it. */
  getScreen(): string {
    const { stacks, selectedIndex } = Navigation.getTabs();
    return stacks[selectedIndex]?.at(-1) ?? '';
  },

  /** What is waited for, such as a modal's code. Nothing when the shopper has reached another screen or modal by then. */
  async whileHere<T>(coming: Promise<T>): Promise<T | undefined> {
    const getTopmost = () => topOf(layers(getTree()).at(-1))?.key;
    const place = getTopmost();
    const result = await coming;
    return place === getTopmost() ? result : undefined;
  },

  /** The props that a component is shown with. */
  getProps(componentId: string): object | undefined {
    return allComponents(getTree()).find(({ id }) => id === componentId)?.props;
  },

  /** Whether that component is in view now. */
  isVisible(componentId: string): boolean {
    const tree = getTree();
    return allComponents(tree).some(({ id, key }) => id === componentId && isInView(tree, key));
  },
};
