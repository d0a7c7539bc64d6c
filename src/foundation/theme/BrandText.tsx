import { memo } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { BalancedText } from '@/platform/text/BalancedText';
import { fontFamily } from './fonts';
import { palette } from './palette';

/** `Text` in the brand's base font and colour. */
export const BrandText = memo(function BrandText({ style, ...props }: TextProps) {
  const Words = props.role === 'heading' ? BalancedText : Text;
  return <Words {...props} style={[styles.base, style]} />;
});

const styles = StyleSheet.create({
  base: { fontFamily, color: palette.textPrimary },
});
