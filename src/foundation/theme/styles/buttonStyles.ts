/*
 * Defines the button styles of two brands, the second built by spreading the first and replacing
 * or adding a few entries. A change to a shared entry therefore reaches both.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { fontFamilyMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

/**
 * The usual style takes this as a minimum, so a button can grow with its text. The product footer
 * uses it as a fixed height.
 */
export const BASE_BUTTON_HEIGHT = 55;
/**
 * More than half of 55, so a button of the base height has fully round ends.
 */
const PILL_RADIUS = 30;

/** The corners of the running brand's buttons. */
export const buttonRadius = getBrandObject({ vevozadurodu: 0, tamsel: PILL_RADIUS });

export const vevozaDuroduStyles = StyleSheet.create({
  wrap: {
    minHeight: BASE_BUTTON_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.buttonPrimary,
    borderWidth: 1,
  },
  wrapDisabled: { opacity: 0.7 },
  text: {
    fontSize: textSize.label,
    lineHeight: 20,
    letterSpacing: 1,
    paddingVertical: 4,
    paddingHorizontal: 8,
    textTransform: 'uppercase',
    fontFamily: fontFamilyMedium,
    color: palette.textButtonLabelPrimary,
  },
  flexContainer: { flexDirection: 'row', alignItems: 'center' },
  payPalIcon: { width: 74, height: 19, resizeMode: 'contain' },
  klarnaContent: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  klarnaIcon: { width: 75, height: 38, resizeMode: 'contain' },
  klarnaIconLarge: { width: 92, height: 48, resizeMode: 'contain' },
  applePayIcon: { width: 56, height: 23 },
});

/**
 * The two extra entries are optional because the first brand's sheet has neither.
 */
export type BrandButtonStyles = Omit<typeof vevozaDuroduStyles, 'text'> & {
  text: TextStyle;
  ctaButton?: ViewStyle;
  nonPrimaryButtonTextStyles?: TextStyle;
};

/**
 * An entry replaces its namesake whole, so the text repeats the base text before it changes the
 * size.
 */
export const tamselStyles: BrandButtonStyles = {
  ...vevozaDuroduStyles,
  ...StyleSheet.create({
    text: { ...vevozaDuroduStyles.text, fontSize: textSize.base },
    ctaButton: { borderRadius: PILL_RADIUS },
    nonPrimaryButtonTextStyles: { fontFamily: fontFamilyMedium },
  }),
};
