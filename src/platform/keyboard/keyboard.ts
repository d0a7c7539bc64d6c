/*
 * Passes calls on to React Native's Keyboard and joins its show and hide events into one boolean
 * listener. Stopping removes both subscriptions.
 */
import { Keyboard } from 'react-native';
import type { SoftKeyboard } from './types';

export const keyboard: SoftKeyboard = {
  dismiss: () => Keyboard.dismiss(),
  onVisibilityChange(listener) {
    const shown = Keyboard.addListener('keyboardDidShow', () => listener(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => listener(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  },
};
