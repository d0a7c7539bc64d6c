/*
 * Draws a round play button in the hero's lower right corner and ties its look to the intro value
 * it is given. The owner runs the animation; nothing here starts it.
 */
import { Animated, StyleSheet } from 'react-native';
import { IconButton } from '@/components/IconButton/IconButton';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';

interface Props {
  /** From 0 to 1: the button fades in and rises into place. */
  intro: Animated.Value;
  onPress: () => void;
}

export function PlayButton({ intro, onPress }: Props) {
  // The button starts 20 below its place and rises as the value grows: at 0.25 it is still 15 too
  // low.
  const translateY = intro.interpolate({ inputRange: [0, 1], outputRange: [20, 0] });

  return (
    <Animated.View style={[styles.corner, { opacity: intro, transform: [{ translateY }] }]}>
      <IconButton
        source={assetsImages.playIcon}
        label={string(keys.accessibilityLabels.expandProductVideo)}
        onPress={onPress}
        style={styles.button}
        iconStyle={styles.icon}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 20, bottom: 20 },
  button: {
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  icon: { width: 11, height: 13, marginLeft: 2 },
});
