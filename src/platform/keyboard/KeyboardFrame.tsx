import { KeyboardAvoidingView, type KeyboardAvoidingViewProps, View } from 'react-native';
import { os } from '@/platform/device/device';

/** Keeps its content above the keyboard. Android's windows make room for it themselves. */
export const KeyboardFrame = ({ keyboardVerticalOffset, ...props }: KeyboardAvoidingViewProps) =>
  os === 'ios' ? (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={keyboardVerticalOffset} {...props} />
  ) : (
    <View {...props} />
  );
