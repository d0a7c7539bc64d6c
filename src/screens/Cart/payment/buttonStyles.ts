import { StyleSheet } from 'react-native';

const CHECKOUT_BUTTON_HEIGHT = 55;
export const CHECKOUT_BUTTON_INDENT = 10;

export const buttonStyles = StyleSheet.create({
  button: { width: '100%', height: CHECKOUT_BUTTON_HEIGHT, marginBottom: CHECKOUT_BUTTON_INDENT },
  heldBack: { opacity: 0.5 },
});
