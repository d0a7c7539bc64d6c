/*
 * Gives a button full width and a bottom margin exported for reuse.
 */
import { StyleSheet } from 'react-native';

export const CHECKOUT_BUTTON_INDENT = 10;

export const buttonStyles = StyleSheet.create({
  button: { width: '100%', marginBottom: CHECKOUT_BUTTON_INDENT },
  heldBack: { opacity: 0.5 },
});
