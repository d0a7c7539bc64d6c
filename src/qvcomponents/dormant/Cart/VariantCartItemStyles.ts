/*
 * Styles a cart line as a row of two columns: a left one at least 135 wide for a picture of 132,
 * and a right one that takes the remaining width.
 */
import { StyleSheet } from 'react-native';
import { padding, palette } from '@/qvcomponents/theme/theme';

/**
 * `as const` keeps `fontWeight` as the literal '500'. Widened to a plain string, it would no
 * longer fit React Native's text style type where it is spread.
 */
const emphasis = { fontWeight: '500', letterSpacing: 0.5 } as const;

export const VariantCartItemStyles = StyleSheet.create({
  container: { marginHorizontal: 10, marginBottom: 30 },
  title: { marginBottom: 15, fontSize: 17, lineHeight: 24, letterSpacing: 0.5, color: palette.onBackground },
  columns: { flexDirection: 'row' },
  leftColumn: { minWidth: 135, marginRight: 15 },
  picture: { width: 132, height: 155 },
  wishlistButton: { marginTop: 7 },
  wishlistTitle: { ...emphasis, fontSize: 13, lineHeight: 15, flexWrap: 'nowrap' },
  rightColumn: { flex: 1, justifyContent: 'space-between', rowGap: padding.base, paddingBottom: 45 },
  facts: { rowGap: 2 },
  detail: { lineHeight: 20 },
  detailValue: { fontWeight: '500' },
  outOfStock: { flexDirection: 'row', alignItems: 'center' },
  outOfStockIcon: { width: 16, height: 16 },
  outOfStockText: { ...emphasis, marginLeft: 5, fontSize: 14, lineHeight: 20, color: palette.error },
  stepper: { alignItems: 'flex-start' },
});
