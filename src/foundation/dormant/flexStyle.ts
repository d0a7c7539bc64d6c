/*
 * Shared layout styles for filling, direction and centring, registered once at load.
 */
import { StyleSheet } from 'react-native';

export const flexStyle = StyleSheet.create({
  flex: { flex: 1 },
  row: { flexDirection: 'row' },
  column: { flexDirection: 'column' },
  center: { alignItems: 'center', justifyContent: 'center' },
});
