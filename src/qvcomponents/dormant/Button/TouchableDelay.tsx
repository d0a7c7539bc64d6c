import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

/** Makes a button of its children. The press is handed on at once. */
export function TouchableDelay(props: Pick<TouchableOpacityProps, 'onPress' | 'children'>) {
  return <TouchableOpacity accessibilityRole="button" {...props} />;
}
