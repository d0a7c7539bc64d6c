/*
 * Passes links between the app and the system through React Native. The choice is made once, at
 * load: in Expo Go, if the config names a scheme, the system's part is wrapped so that the app's
 * own links stay inside.
 */
import Constants from 'expo-constants';
import { Linking as SystemLinking } from 'react-native';
import { isExpoGo } from '@/platform/expoGo/isExpoGo';
import { linkingInExpoGo } from './linkingInExpoGo';
import type { Linking } from './types';

/**
 * The config may hold one scheme, a list or none. Flattened, the first counts.
 */
const [scheme] = [Constants.expoConfig?.scheme].flat();
const isOwnLink = (url: string) => scheme !== undefined && url.startsWith(`${scheme}://`);

const systemLinking: Linking = {
  getInitialURL: async () => (await SystemLinking.getInitialURL()) ?? null,
  onOpenURL(listener) {
    const subscription = SystemLinking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  // iOS answers only for schemes that the app lists as queried, and its own is not among them.
  canOpenURL: async (url) => isOwnLink(url) || SystemLinking.canOpenURL(url),
  openURL: (url) => SystemLinking.openURL(url),
  openSettings: () => SystemLinking.openSettings(),
};

export const linking: Linking = isExpoGo && scheme ? linkingInExpoGo(systemLinking, scheme) : systemLinking;
