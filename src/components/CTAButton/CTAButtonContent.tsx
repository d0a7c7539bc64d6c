/*
 * Chooses what stands inside a button that shows no spinner: a payment logo, nothing, a heart with
 * a label, or a label with optional icons. The logo is looked up first, so a payment type ignores
 * the label and icon props. Both labelled forms share one default text and one image helper, which
 * draws nothing without a source.
 */
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
} from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontFamily } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textFor } from '@/platform/text/LimitedText';
import { brandStyles } from './ctaButtonStyles';
import { CTAButtonTypes } from './types';

export interface CTAButtonContentProps {
  type?: CTAButtonTypes;
  /** The label. A payment button shows its logo and is only read out by this text. */
  text?: string;
  /**
   * Wins over the label's own styles, except that a `wishlist` button keeps the theme's text
   * colour.
   */
  styleText?: StyleProp<TextStyle>;
  /** How far the label grows with the user's text size, where the button cannot. */
  maxFontSizeMultiplier?: number;
  /** Runs on after the label, in its own style. */
  secondaryText?: string;
  styleSecondaryText?: StyleProp<TextStyle>;
  /**
   * Drawn before the label, after the lock if there is one.
   */
  icon?: ImageSourcePropType;
  iconStyle?: StyleProp<ImageStyle>;
  /** Drawn after the label. */
  secondaryIcon?: ImageSourcePropType;
  secondaryIconStyle?: StyleProp<ImageStyle>;
  /**
   * Has no effect on a `secondary` button, nor on the types that draw a logo, a heart or nothing.
   */
  showLockIcon?: boolean;
  /** Fills the heart of the `wishlist` type. */
  wishlistSuccess?: boolean;
}

/**
 * A type without an entry is drawn by its label or left empty. The Klarna types share one image
 * and differ only in the style it gets.
 */
const logos: Partial<Record<CTAButtonTypes, { source: ImageSourcePropType; style: ImageStyle }>> = {
  [CTAButtonTypes.apple]: { source: assetsImages.applePay, style: brandStyles.applePayIcon },
  [CTAButtonTypes.paypal]: { source: assetsImages.paypal, style: brandStyles.payPalIcon },
  [CTAButtonTypes.klarna]: { source: assetsImages.KlarnaLogo, style: brandStyles.klarnaIcon },
  [CTAButtonTypes.klarnaSecondary]: { source: assetsImages.KlarnaLogo, style: brandStyles.klarnaIconLarge },
  [CTAButtonTypes.klarnaExpress]: { source: assetsImages.KlarnaLogo, style: brandStyles.klarnaIcon },
};

/**
 * `||` gives an empty text the default label as well.
 */
const labelText = (text: string | undefined) => text || string(keys.CTAButton.submit);

/**
 * The given style is laid over a 16 by 16 box, so one that sets only the width keeps the height of
 * 16. 'contain' fits the whole image in without distorting it.
 */
function Icon({ source, style }: { source?: ImageSourcePropType; style?: StyleProp<ImageStyle> }) {
  return source ? <Image source={source} resizeMode="contain" style={[styles.icon, style]} /> : null;
}

function CTAButtonLabel({ type, text, secondaryText, ...props }: CTAButtonContentProps) {
  const isSecondary = type === CTAButtonTypes.secondary;
  // Needs its capital letter: JSX takes a lower-case tag for a built-in element.
  const Words = textFor(props);
  // The secondary text is nested inside the label's text element, so the two wrap as one
  // paragraph. The secondary type's styles stand before `styleText`, which lets the caller
  // override them.
  return (
    <View style={[brandStyles.flexContainer, styles.shrink]}>
      {props.showLockIcon && !isSecondary && <Icon source={assetsImages.lock} style={styles.lock} />}
      <Icon source={props.icon} style={props.iconStyle} />
      <Words
        maxFontSizeMultiplier={props.maxFontSizeMultiplier}
        style={[
          brandStyles.text,
          styles.label,
          isSecondary && [styles.secondary, brandStyles.nonPrimaryButtonTextStyles],
          props.styleText,
        ]}
      >
        {labelText(text)}
        {!!secondaryText && <Text style={props.styleSecondaryText}>{secondaryText}</Text>}
      </Words>
      <Icon source={props.secondaryIcon} style={props.secondaryIconStyle} />
    </View>
  );
}

function CTAWishlistLabel({ text, styleText, wishlistSuccess }: CTAButtonContentProps) {
  return (
    <View style={[brandStyles.flexContainer, styles.shrink]}>
      <Icon source={wishlistSuccess ? assetsImages.heartBlack : assetsImages.heart} />
      <Text style={[brandStyles.text, styles.label, styleText, styles.wishlist]}>{labelText(text)}</Text>
    </View>
  );
}

export function CTAButtonContent(props: CTAButtonContentProps) {
  // The default is for the choice made here. The label gets the props as they came, and an
  // undefined type is simply not `secondary` there.
  const { type = CTAButtonTypes.primary } = props;
  const logo = logos[type];
  if (logo) return <Icon {...logo} />;
  if (type === CTAButtonTypes.empty) return null;
  return type === CTAButtonTypes.wishlist ? <CTAWishlistLabel {...props} /> : <CTAButtonLabel {...props} />;
}

const styles = StyleSheet.create({
  shrink: { flexShrink: 1 },
  label: { flexShrink: 1, textAlign: 'center' },
  secondary: { fontFamily, color: palette.textPrimary },
  wishlist: { color: palette.textPrimary },
  icon: { width: 16, height: 16 },
  lock: { width: 12, height: 14, tintColor: palette.textButtonLabelPrimary },
});
