/*
 * Turns a node's options into those of the native stack, for screens and for modals. A modal
 * starts from the screen defaults with its gesture off, and its presentation then decides the
 * rest. Its first screen's options speak for the whole modal.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ComponentNode, presentationOf, type StackNode } from '@/platform/navigation/model/tree';

export function screenOptions(screen: ComponentNode | undefined): NativeStackNavigationOptions {
  return {
    headerShown: false,
    contentStyle: { backgroundColor: 'transparent' },
    gestureEnabled: screen?.options.popGesture ?? true,
    animation: screen?.options.animations?.push?.enabled === false ? 'none' : 'default',
  };
}

export function modalOptions(modal: StackNode, isLowest: boolean): NativeStackNavigationOptions {
  const options = modal.children[0]?.options;
  const show = options?.animations?.showModal;
  const base = { ...screenOptions(undefined), gestureEnabled: false };
  // Left undefined unless animation is turned off, so that each presentation can fall back to its
  // own.
  const animation = show?.enabled === false ? 'none' : undefined;

  switch (presentationOf(modal)) {
    case 'overCurrentContext':
      return { ...base, presentation: 'transparentModal', animation: animation ?? 'fade' };
    case 'pageSheet':
      // The gesture comes after the base so that it overrides it: a sheet can be swiped away
      // unless swipeToDismiss is false.
      return {
        ...base,
        presentation: 'modal',
        animation: animation ?? 'slide_from_bottom',
        gestureEnabled: options?.modal?.swipeToDismiss ?? true,
      };
    case 'fullScreen': {
      const sideways = show?.enter?.translationX !== undefined;
      return {
        ...base,
        // iOS slides only cards in from the side, and a card cannot lie above a native modal.
        presentation: sideways && isLowest ? 'card' : 'fullScreenModal',
        animation: animation ?? (sideways ? 'slide_from_right' : 'slide_from_bottom'),
        animationDuration: (show?.enter?.translationX ?? show?.enter?.translationY)?.duration,
      };
    }
  }
}
