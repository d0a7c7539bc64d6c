import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { checkedState } from '@/platform/utils/checkedState';

interface TouchableProps {
  /** Without it this is a plain box, and presses reach the card or slide around it. */
  onPress?: () => void;
  label?: string;
  hint?: string;
  /** Makes it a control that is on or off. */
  isChecked?: boolean;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function Touchable({
  onPress,
  label,
  hint,
  isChecked,
  activeOpacity = 1,
  style,
  children,
}: TouchableProps) {
  if (!onPress) return <View style={style}>{children}</View>;
  return (
    <TouchableOpacity
      {...checkedState(isChecked)}
      aria-label={label}
      accessibilityHint={hint}
      activeOpacity={activeOpacity}
      onPress={onPress}
      style={style}
    >
      {children}
    </TouchableOpacity>
  );
}
