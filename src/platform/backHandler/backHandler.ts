/*
 * Passes listeners to React Native's BackHandler and gives back a plain function that removes
 * them.
 */
import { BackHandler } from 'react-native';
import type { BackButton } from './types';

export const backHandler: BackButton = {
  onPress(listener) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
    return () => subscription.remove();
  },
};
