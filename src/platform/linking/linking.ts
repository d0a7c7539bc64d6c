import Constants from 'expo-constants';
import { Linking as SystemLinking } from 'react-native';
import { isExpoGo } from '@/platform/expoGo/isExpoGo';
import { linkingInExpoGo } from './linkingInExpoGo';
import type { Linking } from './types';

const systemLinking: Linking = {
  getInitialURL: async () => (await SystemLinking.getInitialURL()) ?? null,
  onOpenURL(listener) {
    const subscription = SystemLinking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  canOpenURL: (url) => SystemLinking.canOpenURL(url),
  openURL: (url) => SystemLinking.openURL(url),
  openSettings: () => SystemLinking.openSettings(),
};

const [scheme] = [Constants.expoConfig?.scheme].flat();

export const linking: Linking = isExpoGo && scheme ? linkingInExpoGo(systemLinking, scheme) : systemLinking;
