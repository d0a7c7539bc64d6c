import { StyleSheet } from 'react-native';

const onDark = { color: '#ffffff' };

/** The colours of captions on each kind of button, for those that are no `Button`. */
export const stylesTextColor = StyleSheet.create({
  primary: onDark,
  secondary: onDark,
  success: onDark,
  info: onDark,
  warning: onDark,
  alert: onDark,
  dark: onDark,
  light: { color: '#555555' },
  disabled: { color: '#aaaaaa' },
});
