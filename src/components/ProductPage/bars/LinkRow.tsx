/*
 * Draws a pressable row that dims while it is held and calls `onPress` when pressed. The title
 * takes up the free width, which keeps the arrow at the far end.
 */
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { BrandText } from '@/foundation/theme/BrandText';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';

export interface LinkRowProps {
  icon: ImageSourcePropType;
  title: string;
  /**
   * Called without the press event, so a handler with optional parameters does not receive the
   * event as one of them.
   */
  onPress: () => void;
  showArrow?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  titleStyles?: StyleProp<TextStyle>;
}

/** A row that leads somewhere: icon, title in capitals and arrow, under a rule. */
export function LinkRow({
  icon,
  title,
  onPress,
  showArrow = true,
  containerStyles,
  titleStyles,
}: LinkRowProps) {
  // The pressed style comes after `containerStyles`, so the dimming holds even where the caller
  // sets an opacity.
  return (
    <Pressable
      role="button"
      aria-label={title}
      onPress={() => onPress()}
      style={({ pressed }) => [styles.row, containerStyles, pressed && styles.pressed]}
    >
      <Image source={icon} resizeMode="contain" style={styles.icon} />
      <BrandText style={[styles.title, titleStyles]}>{title}</BrandText>
      {showArrow && <Image source={assetsImages.arrowRight} resizeMode="contain" style={styles.arrow} />}
    </Pressable>
  );
}

/**
 * The capitals come from the style alone, so the `aria-label` keeps the title as it was written.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderColor: palette.borderTertiary,
  },
  pressed: { opacity: 0.7 },
  icon: { width: 20, height: 20 },
  title: { flex: 1, fontSize: 12, letterSpacing: 1, textTransform: 'uppercase' },
  arrow: { width: 12, height: 12 },
});
