/*
 * Draws text in the shared font and colour, in a component chosen by its role.
 */
import { memo } from 'react';
import { StyleSheet, type TextProps } from 'react-native';
import { BalancedText } from '@/platform/text/BalancedText';
import { textFor } from '@/platform/text/LimitedText';
import { fontFamily } from './fonts';
import { palette } from './palette';

/** `Text` in the brand's base font and colour. */
export const BrandText = memo(function BrandText({ style, ...props }: TextProps) {
  const Words = props.role === 'heading' ? BalancedText : textFor(props);
  // The caller's style comes last, so a colour given there wins over the base one.
  return <Words {...props} style={[styles.base, style]} />;
});

const styles = StyleSheet.create({
  base: { fontFamily, color: palette.textPrimary },
});
