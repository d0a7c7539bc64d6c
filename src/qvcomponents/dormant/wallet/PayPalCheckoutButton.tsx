/*
 * Draws a PayPal button with a tag line under it, built on the kit's `Button`. The theme picks the
 * colours and logo, the shape picks the corner radius, and the remaining props go on to `Button`.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Button, type ButtonProps } from '@/qvcomponents/Button/Button';
import { kitImages } from '@/qvcomponents/kitImages';
import { tr, trKeys } from '@/qvcomponents/translations';

/**
 * Dark captions go with the blue logo and white captions with the white one, so a new theme has to
 * choose both to suit its fill.
 */
const THEMES = {
  gold: { fill: '#ffc439', pressed: '#f2bb43', caption: '#111111', logo: kitImages.paypalBlue },
  blue: { fill: '#009cde', pressed: '#37afe3', caption: 'white', logo: kitImages.paypalWhite },
  silver: { fill: '#eeeeee', pressed: '#e2e2e2', caption: '#111111', logo: kitImages.paypalBlue },
  black: { fill: '#2C2E2F', pressed: '#565859', caption: 'white', logo: kitImages.paypalWhite },
};

interface PayPalCheckoutButtonProps extends ButtonProps {
  shape?: 'rect' | 'pill';
  theme?: keyof typeof THEMES;
  tagLine?: string;
  tagLineStyle?: StyleProp<TextStyle>;
}

export const PayPalCheckoutButton = memo(function PayPalCheckoutButton({
  shape = 'rect',
  theme = 'gold',
  tagLine,
  tagLineStyle,
  ...button
}: PayPalCheckoutButtonProps) {
  const { fill, pressed, caption, logo } = THEMES[theme];
  const { defaultTitle, defaultTagLine } = trKeys.keldane.payPalButton;
  // Props after the spread win, so a caller cannot change the icon, its style or the pressed
  // colour. The caller's `style` and `titleStyle` come last in their lists and do override the
  // theme. `||` makes an empty text fall back as well as a missing one.
  return (
    <View style={styles.block}>
      <Button
        {...button}
        title={button.title || tr.string(defaultTitle)}
        titleStyle={[styles.caption, { color: caption }, button.titleStyle]}
        style={[{ backgroundColor: fill, borderRadius: shape === 'rect' ? 3 : 23 }, button.style]}
        icon={logo}
        iconStyle={styles.logo}
        underlayColor={pressed}
      />
      <Text style={[styles.tagLine, tagLineStyle]}>{tagLine || tr.string(defaultTagLine)}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { paddingVertical: 10 },
  caption: { fontWeight: 'bold', lineHeight: 24 },
  logo: { width: 99, height: 24 },
  tagLine: { textAlign: 'center', marginTop: 5 },
});
