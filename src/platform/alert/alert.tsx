/*
 * Hands each alert to React Native's own, its arguments unchanged.
 */
import { Alert } from 'react-native';
import type { ShowAlert } from './types';

export const alert: ShowAlert = (title, message, buttons, options) =>
  Alert.alert(title, message, buttons, options);
