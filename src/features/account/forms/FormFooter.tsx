/*
 * Draws a `CTAButton` inside a padded bar with a thin line along its top, and hands every prop it
 * receives straight on to that button.
 */
import { StyleSheet, View } from 'react-native';
import { CTAButton, type CTAButtonProps } from '@/components/CTAButton/CTAButton';
import { palette } from '@/foundation/theme/palette';

/** A screen's main button, fixed under its content. */
export const FormFooter = (button: CTAButtonProps) => (
  <View style={styles.footer}>
    <CTAButton {...button} />
  </View>
);

const styles = StyleSheet.create({
  footer: {
    paddingHorizontal: 20,
    paddingVertical: 16,
    borderTopWidth: 1,
    borderTopColor: palette.separatorPrimary,
  },
});
