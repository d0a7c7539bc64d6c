/*
 * Holds the styles that the parts of a review share. `aside` gives the three secondary texts one
 * small gray look, so a change to it reaches them all.
 */
import { StyleSheet } from 'react-native';
import { border, color, padding } from '@/qvcomponents/theme/theme';

const aside = { fontSize: 13, color: color.gray };

export const ReviewItemStyles = StyleSheet.create({
  container: { padding: padding.wide, borderBottomWidth: border.width, borderBottomColor: border.color },
  row: { marginBottom: padding.base },
  inline: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: padding.base },
  title: { flexShrink: 1, fontWeight: 'bold' },
  indicator: { flexShrink: 0 },
  verified: { fontSize: 12, fontWeight: 'bold', color: '#c45500' },
  helpful: aside,
  syndicatedLabel: aside,
  recommended: { flexShrink: 1, fontSize: 13 },
  user: aside,
  button: { width: 120 },
});
