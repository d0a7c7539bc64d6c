import type { GestureResponderEvent } from 'react-native';

/** A browser counts the clicks by itself. */
export const isSecondTap = ({ nativeEvent }: GestureResponderEvent): boolean =>
  'detail' in nativeEvent && Number(nativeEvent.detail) > 1;
