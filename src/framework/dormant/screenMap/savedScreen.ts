import { keepsScreen, LAST_SCREEN_KEY } from '@/framework/router/keptScreen';
import { Navigation } from '@/platform/navigation/Navigation';
import type { ComponentLayout, NavigationEvents } from '@/platform/navigation/types';
import { storage } from '@/platform/storage/storage';

/** Remembers a screen for a developer who wants to come back to it after a reload. */
export async function screenChangeListener(event: NavigationEvents['componentDidAppear']): Promise<void> {
  const passProps = Navigation.getProps(event.componentId);
  try {
    if (await keepsScreen()) await storage.setItem(LAST_SCREEN_KEY, JSON.stringify({ ...event, passProps }));
  } catch {
    // Props that cannot be written down, or a full disk: the screen is just not kept.
  }
}

/** The remembered screen, when it is one of `screens`. */
export async function getSavedScreen(screens: object): Promise<ComponentLayout | undefined> {
  try {
    const stored = (await keepsScreen()) && (await storage.getItem(LAST_SCREEN_KEY));
    if (!stored) return undefined;
    const { componentName: name, passProps } = JSON.parse(stored);
    return Object.keys(screens).includes(name) ? { component: { name, passProps } } : undefined;
  } catch {
    return undefined;
  }
}
