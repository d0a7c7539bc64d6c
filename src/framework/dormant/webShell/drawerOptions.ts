import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

const DEFAULT_DRAWER_WIDTH = '60%';
const DEFAULT_DRAWER_ANIMATION = '0.3s';
const DEFAULT_OVERLAY_OPACITY = 0.5;

export type Length = number | `${number}%`;

export interface DrawerOptions {
  width?: Length;
  /** How long the slide, the page's move and the overlay's fade take. */
  animationDuration?: `${number}s` | `${number}ms`;
  overlayOpacity?: number;
  /** Pushes the page aside, where it would otherwise only be covered. */
  slideShell?: boolean;
  style?: StyleProp<ViewStyle>;
}

export type DrawerComponent = ComponentType<{ close: () => void }> & { options?: DrawerOptions };

export const makeDrawer = (component: DrawerComponent, options?: DrawerOptions): DrawerComponent =>
  Object.assign(component, { options });

export function useDrawerOptions(drawer?: DrawerComponent) {
  const {
    width = DEFAULT_DRAWER_WIDTH,
    animationDuration = DEFAULT_DRAWER_ANIMATION,
    overlayOpacity = DEFAULT_OVERLAY_OPACITY,
    ...rest
  } = drawer?.options ?? {};
  return { width, animationDuration, overlayOpacity, ...rest };
}

export const negative = (length: Length): Length =>
  typeof length === 'number' ? -length : `${-Number.parseFloat(length)}%`;

export const milliseconds = (duration: string) =>
  Number.parseFloat(duration) * (duration.endsWith('ms') ? 1 : 1000);

/** A style that only a browser reads. */
export const transition = (transitionProperty: string, transitionDuration: string): object => ({
  transitionProperty,
  transitionDuration,
});
