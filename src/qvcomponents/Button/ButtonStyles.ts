/*
 * Holds the static styles of the button and two tables that `Button` indexes with the same `size`.
 */
import { StyleSheet } from 'react-native';
import { textSize } from '@/foundation/theme/textSize';
import { border, padding } from '@/qvcomponents/theme/theme';

export const ButtonStyles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center', borderRadius: border.radius },
  buttonInner: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  buttonView: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
  full: { flex: 1, width: '100%' },
  icon: { marginRight: padding.narrow },
});

/**
 * The keys define the sizes `Button` accepts, so `stylesTextSize` must have the same ones. These
 * are minimum heights, which lets a tall caption stretch the button.
 */
export const stylesSize = StyleSheet.create({
  large: { minHeight: 48 },
  medium: { minHeight: 38 },
  small: { minHeight: 28 },
});

export const stylesTextSize = StyleSheet.create({
  large: { fontSize: textSize.sheetTitle },
  medium: { fontSize: textSize.base },
  small: { fontSize: textSize.label },
});
