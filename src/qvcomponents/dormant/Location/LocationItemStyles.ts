/*
 * Holds the styles of a store item. `LocationItem` picks the style of the right-hand area by the
 * layout's `area` value, so `single`, `sideBySide`, `stacked` and `tallStacked` must keep the
 * names used there.
 */
import { StyleSheet } from 'react-native';
import { border, padding } from '@/qvcomponents/theme/theme';

/**
 * Shared by the areas that hold two icons. `as const` keeps the literal types that the style
 * properties demand.
 */
const stack = { alignItems: 'center', justifyContent: 'space-between' } as const;

export const LocationItemStyles = StyleSheet.create({
  container: {
    padding: padding.wide,
    rowGap: padding.base,
    borderBottomWidth: border.width,
    borderBottomColor: border.color,
  },
  topRow: { flexDirection: 'row', columnGap: padding.base },
  details: { flex: 1 },
  title: { marginBottom: 2, fontSize: 15, fontWeight: 'bold' },
  text: { lineHeight: 20 },
  storeImage: { width: 80, height: 80 },
  iconButton: { alignItems: 'center' },
  icon: { width: 30, height: 30 },
  link: { width: 130, height: 25, alignItems: 'stretch' },
  linkContent: { justifyContent: 'flex-start' },
  linkTitle: { fontSize: 14, textAlign: 'left', textDecorationLine: 'underline' },
  single: { width: 100, alignItems: 'flex-end', justifyContent: 'center' },
  sideBySide: { ...stack, width: 80, flexDirection: 'row' },
  stacked: { ...stack, height: 75 },
  tallStacked: { ...stack, height: 90 },
});
