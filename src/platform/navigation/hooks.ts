import { useEffect } from 'react';
import { useLatest } from '@/platform/utils/useLatest';
import { addListener, type Listener } from './model/events';
import { useTree } from './model/store';
import { allComponents, allStacks, findStack } from './model/tree';
import { Navigation } from './Navigation';
import type { NavigationEvents } from './types';

/** Calls the latest `listener` for each such event while the calling component lives. */
export function useNavigationEvent<Name extends keyof NavigationEvents>(
  name: Name,
  listener: Listener<Name>,
): void {
  const latest = useLatest(listener);
  useEffect(() => addListener(name, (event) => latest.current(event)), [name, latest]);
}

/** Calls `listener` each time the screen comes into view, the first time included. */
export function useComponentDidAppear(
  componentId: string | undefined,
  listener: Listener<'componentDidAppear'>,
): void {
  useNavigationEvent('componentDidAppear', (event) => {
    if (event.componentId === componentId) listener(event);
  });
}

/** Calls `listener` each time the screen is covered, left for another tab or closed. */
export function useComponentDidDisappear(
  componentId: string | undefined,
  listener: Listener<'componentDidDisappear'>,
): void {
  useNavigationEvent('componentDidDisappear', (event) => {
    if (event.componentId === componentId) listener(event);
  });
}

export function useIsVisible(componentId: string): boolean {
  return useTree(() => Navigation.isVisible(componentId));
}

export function useSelectedTabIndex(): number {
  return useTree((tree) => tree.selectedTab);
}

/** Whether there is a screen under this one to go back to. */
export function useCanPop(componentId: string): boolean {
  return useTree((tree) => {
    const first = findStack(allStacks(tree), componentId)?.children[0];
    return first !== undefined && first.id !== componentId;
  });
}

export function useIsInModal(componentId: string): boolean {
  return useTree((tree) => findStack(tree.modals, componentId) !== undefined);
}

/** Whether this screen has no tab bar under it, because it is in a modal or hides the bar. */
export function useIsWithoutBottomTabs(componentId: string | undefined): boolean {
  return useTree((tree) => {
    if (componentId === undefined) return false;
    const screen = allComponents(tree).find(({ id }) => id === componentId);
    return screen?.options.bottomTabs?.visible === false || findStack(tree.modals, componentId) !== undefined;
  });
}
