import { Platform, type TextStyle } from 'react-native';

/**
 * Where a line is lower than its font by so many points, iOS sets the letters that much too high and cuts off their tops.
 * This gives them room above, and puts them back into the middle of the line, where Android and browsers have them.
 */
export const tightLine = (missing: number): TextStyle =>
  Platform.OS === 'ios' ? { paddingTop: missing, marginVertical: -missing / 2 } : {};
