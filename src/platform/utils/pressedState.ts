import type { AccessibilityProps } from 'react-native';

/** Whether a button is down. A phone says "selected" of it, and a browser "pressed". */
export const pressedState = (isPressed: boolean): AccessibilityProps & { 'aria-pressed': boolean } => ({
  'aria-pressed': isPressed,
  accessibilityState: { selected: isPressed },
});
