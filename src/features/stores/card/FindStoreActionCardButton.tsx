/*
 * Lays a brand-styled call-to-action button into the left or right half of a row. It adds sizes
 * and defaults and passes everything else on to `CTAButton`, so loading and press handling stay
 * there.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { CTAButton, type CTAButtonProps } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { fontText } from '@/foundation/theme/fonts';
import { textSize } from '@/foundation/theme/textSize';
import { maxGrowth } from '@/platform/text/maxGrowth';

/**
 * `text` and `styleText` are left out because `title` and `textStyle` stand in for them.
 */
export interface FindStoreActionCardButtonProps extends Omit<CTAButtonProps, 'text' | 'styleText'> {
  /** 0 for the left button of the pair. */
  index: number;
  title: string;
  textStyle?: CTAButtonProps['styleText'];
}

/** One of the two buttons that share the foot of a store's card. */
export function FindStoreActionCardButton({
  index,
  title,
  style,
  textStyle,
  type = CTAButtonTypes.secondary,
  ...props
}: FindStoreActionCardButtonProps) {
  // Order matters here. What stands before the spread is a default that a caller can override, and
  // what stands after it is fixed. In the styles the later entry wins: side, then brand, then the
  // caller's own. Any index but 0 gives the right-hand side.
  return (
    <CTAButton
      enableLoading
      maxFontSizeMultiplier={maxGrowth.bar}
      {...props}
      type={type}
      text={title}
      style={[index === 0 ? styles.left : styles.right, brandStyles.button, style]}
      styleText={[brandStyles.text, textStyle]}
    />
  );
}

const brandStyles = getBrandObject<{ button: ViewStyle; text: TextStyle }>({
  vevozadurodu: {
    button: { minHeight: 44 },
    text: { fontSize: textSize.small, lineHeight: 16, letterSpacing: 0.5 },
  },
  tamsel: {
    button: { minHeight: 30, paddingHorizontal: 6 },
    text: { fontFamily: fontText, fontSize: textSize.small, lineHeight: 16, letterSpacing: 0.5 },
  },
});

/**
 * Equal `flex` makes both buttons the same width, and the two inner margins of 7.5 add up to a gap
 * of 15.
 */
const styles = StyleSheet.create({
  left: { flex: 1, marginRight: 7.5 },
  right: { flex: 1, marginLeft: 7.5 },
});
