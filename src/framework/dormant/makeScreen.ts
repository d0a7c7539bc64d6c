import type { ComponentType } from 'react';
import type { ScreenButtons, ScreenComponent, ScreenProps } from '@/framework/router/types';

/** Marks a component as a route's screen, with the top-bar buttons it wants. */
export function makeScreen(
  component: ComponentType<ScreenProps>,
  options?: { buttons?: ScreenButtons },
): ScreenComponent {
  return Object.assign(component, { buttons: options?.buttons });
}
