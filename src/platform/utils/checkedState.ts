import type { AccessibilityProps } from 'react-native';

/** The role of a control that is a plain button, unless it is told whether it is on. */
export const checkedState = (isChecked: boolean | undefined): AccessibilityProps =>
  isChecked === undefined
    ? { accessibilityRole: 'button' }
    : { accessibilityRole: 'checkbox', 'aria-checked': isChecked };
