/*
 * Wraps React Native's Linking in the app's own interface, so that callers do not depend on it.
 */
import { Linking as SystemLinking } from 'react-native';
import type { Linking } from './types';

export const linking: Linking = {
  getInitialURL: async () => (await SystemLinking.getInitialURL()) ?? null,
  onOpenURL(listener) {
    // Listeners get the bare URL, and the returned function ends this subscription alone.
    const subscription = SystemLinking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  canOpenURL: (url) => SystemLinking.canOpenURL(url),
  openURL: (url) => SystemLinking.openURL(url),
  openSettings: () => SystemLinking.openSettings(),
};
