/*
 * Passes every prop on to the kit's button and adds the app's palette and text style. The palette
 * stands before the spread props, so a caller can replace it, while `style` and `titleStyle` are
 * merged with the app's own.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { fontFamily } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { type ButtonProps, Button as KitButton } from '@/qvcomponents/Button/Button';
import type { Palette } from '@/qvcomponents/theme/theme';

/**
 * Made once for the module, so every render hands the kit the same object.
 */
const paletteMap: Palette = {
  primary: palette.buttonPrimary,
  onPrimary: palette.textButtonLabelPrimary,
  secondary: palette.buttonSecondary,
  onSecondary: palette.textButtonLabelSecondary,
  accent: palette.buttonTertiary,
  onAccent: palette.textLinkPrimary,
  error: palette.textError,
  onError: palette.textPrimary,
  background: palette.systemBackgroundPrimary,
  onBackground: palette.textButtonLabelSecondary,
  surface: palette.systemBackgroundSecondary,
  onSurface: palette.textButtonLabelSecondary,
};

/** The kit's button in the app's colours and type. */
export const Button = memo(function Button(props: ButtonProps) {
  // The secondary styles come last and win over the caller's. A `titleStyle` with a red colour
  // still gives the theme's label colour on a secondary button, but turns the title of any other
  // button red.
  const isSecondary = props.color === 'secondary';
  return (
    <KitButton
      palette={paletteMap}
      {...props}
      style={[styles.button, props.style, isSecondary && styles.secondaryStyle]}
      titleStyle={[styles.title, props.titleStyle, isSecondary && styles.secondaryTitleStyle]}
    />
  );
});

const styles = StyleSheet.create({
  button: { borderRadius: 0 },
  title: {
    fontFamily,
    fontSize: textSize.sheetTitle,
    fontWeight: '500',
    lineHeight: 21,
    letterSpacing: 1,
    textTransform: 'uppercase',
  },
  secondaryStyle: { borderWidth: StyleSheet.hairlineWidth, borderColor: palette.buttonBorderSecondary },
  secondaryTitleStyle: { color: palette.textButtonLabelSecondary },
});
