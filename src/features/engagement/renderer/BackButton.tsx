/*
 * Draws a back arrow over the top left corner and closes the screen when pressed; `style` changes
 * the arrow and not its touch area's placement.
 */
import { memo } from 'react';
import { Image, type ImageStyle, StyleSheet, TouchableOpacity } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { navIcons } from '@/foundation/theme/images/navIcons';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';

export const BackButton = memo(function BackButton({ style }: { style?: ImageStyle }) {
  const closeScreen = useCloseScreen();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={string(keys.accessibilityLabels.back)}
      onPress={closeScreen}
      style={styles.button}
    >
      <Image source={navIcons.backArrow} resizeMode="contain" style={[styles.arrow, style]} />
    </TouchableOpacity>
  );
});

/**
 * The padding enlarges the touch area on each side: a 14 by 25 arrow gives 38 by 49.
 */
const styles = StyleSheet.create({
  button: { position: 'absolute', top: 50, left: 8, padding: 12, zIndex: 10 },
  arrow: { width: 14, height: 25 },
});
