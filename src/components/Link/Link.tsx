/*
 * Draws a pressable row in which the title and children share the width that the icon and arrow
 * leave. The whole row is one button named by its label, so text passed as children is not part of
 * that name.
 */
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { BrandText } from '@/foundation/theme/BrandText';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

export interface LinkProps {
  icon?: ImageSourcePropType;
  title: string;
  /** The row's name for screen readers, when it is not its title. */
  label?: string;
  /** Drawn under the title. */
  children?: ReactNode;
  /**
   * Called without the press event, so a handler with optional parameters is not handed one.
   */
  onPress: () => void;
  showArrow?: boolean;
  /**
   * Comes after the row's own style and before the pressed one, so it can change the spacing or
   * the rule while a press still dims the row.
   */
  containerStyles?: StyleProp<ViewStyle>;
  titleStyles?: StyleProp<TextStyle>;
}

/** A row that leads somewhere: icon, title in capitals and arrow, under a rule. */
export function Link({
  icon,
  title,
  label = title,
  children,
  onPress,
  showArrow = true,
  containerStyles,
  titleStyles,
}: LinkProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={() => onPress()}
      style={({ pressed }) => [styles.row, containerStyles, pressed && styles.pressed]}
    >
      {!!icon && <Image source={icon} resizeMode="contain" style={styles.icon} />}
      <View style={styles.texts}>
        <BrandText style={[styles.title, titleStyles]}>{title}</BrandText>
        {children}
      </View>
      {showArrow && <Image source={assetsImages.arrowRight} resizeMode="contain" style={styles.arrow} />}
    </Pressable>
  );
}

/**
 * A minimum height lets the row grow with its texts. With 24 points of vertical padding and a rule
 * of 1, texts up to 39 points tall keep it at 64, and taller ones stretch it.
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
  texts: { flex: 1, gap: 4, paddingVertical: 12 },
  title: { fontSize: textSize.label, letterSpacing: 1, textTransform: 'uppercase' },
  arrow: { width: 12, height: 12 },
});
