/*
 * Translates the navigation tree into React Navigation's state. The root stack starts with one
 * route for the tabs, and the modals follow in tree order, so the last modal is on top. Each tab
 * and each modal nests a stack of its screens.
 */
import type { NavigationState } from '@react-navigation/native';
import type { NavigationTree, StackNode } from '@/platform/navigation/model/tree';

type Route = NavigationState['routes'][number];

export const TABS_ROUTE = 'tabs';
export const MODAL_ROUTE = 'modal';
export const SCREEN_ROUTE = 'screen';

/**
 * The last route is the one on top, so three routes give an index of 2. A stale value of false
 * marks the state as complete, so that the navigator does not rehydrate it.
 */
function stackState(key: string, routeNames: string[], routes: Route[]) {
  return {
    stale: false as const,
    type: 'stack',
    key,
    routeNames,
    routes,
    index: routes.length - 1,
    preloadedRoutes: [],
  };
}

function stackRoute(name: string, { key, children }: StackNode): Route {
  const screens = children.map((child) => ({ key: child.key, name: SCREEN_ROUTE }));
  return { key, name, state: stackState(`${key}-navigator`, [SCREEN_ROUTE], screens) };
}

function tabsRoute({ root, tabs, selectedTab }: NavigationTree): Route {
  // Without a root the route stays as a placeholder with no nested state, which keeps the modals
  // above it.
  if (!root) return { key: 'no-root', name: TABS_ROUTE };
  const routes = tabs.map((stack) => stackRoute(stack.key, stack));
  const state = {
    stale: false as const,
    type: 'tab',
    key: `${root.key}-navigator`,
    routeNames: routes.map(({ name }) => name),
    routes,
    index: selectedTab,
    history: [{ type: 'route', key: routes[selectedTab]?.key }],
    preloadedRouteKeys: [],
  };
  return { key: root.key, name: TABS_ROUTE, state };
}

/** The tree in the form that the navigators draw. Each route's key is its node's. */
export function toNavigatorState(tree: NavigationTree): NavigationState {
  const modals = tree.modals.map((modal) => stackRoute(MODAL_ROUTE, modal));
  return stackState('root', [TABS_ROUTE, MODAL_ROUTE], [tabsRoute(tree), ...modals]);
}
