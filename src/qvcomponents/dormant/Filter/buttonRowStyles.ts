/*
 * Gives a padded row whose buttons share the width equally, for the filter list and the refine
 * bar.
 */
import { StyleSheet } from 'react-native';
import { border, padding, palette } from '@/qvcomponents/theme/theme';

export const buttonRowStyles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: padding.base, padding: padding.base },
  button: { flex: 1, height: 40, borderRadius: border.radius, backgroundColor: palette.surface },
});
