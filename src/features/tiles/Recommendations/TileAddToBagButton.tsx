/*
 * The add-to-bag button of a tile: a shared CTAButton with its text, type and loading state fixed,
 * in a smaller size.
 */
import { StyleSheet } from 'react-native';
import { CTAButton, type CTAButtonProps } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes, CTAButtonTypesSpinner } from '@/components/CTAButton/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { textSize } from '@/foundation/theme/textSize';

/**
 * The caller's props are spread first, so they cannot replace the fixed settings. Only style is
 * merged, after the button's own, so a caller can set a width or override the minimum height.
 */
export function TileAddToBagButton({
  style,
  ...props
}: Pick<CTAButtonProps, 'accessibilityHint' | 'handleOnPress' | 'icon' | 'style'>) {
  return (
    <CTAButton
      {...props}
      type={CTAButtonTypes.secondary}
      typeSpinner={CTAButtonTypesSpinner.black}
      text={string(keys.button.addToBag)}
      accessibilityLabel={string(keys.accessibilityLabels.addToBag)}
      enableLoading
      style={[styles.button, style]}
      styleText={styles.label}
    />
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 40 },
  label: { fontSize: textSize.small },
});
